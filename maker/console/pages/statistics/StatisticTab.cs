/// <summary>The page that shows how fast the game runs and what memory it takes.</summary>
public sealed class StatisticTab : BaseDebugTab
{
    [Bind] readonly Button gcButton = null!;
    [Bind("FpsStatistic")] readonly FpsStatistic fps = null!;
    [Bind("MemoryStatistic")] readonly MemoryStatistic memory = null!;
    [Bind("TexturesStatistic")] readonly TexturesStatistic textures = null!;

    protected override void OnCreated() => gcButton.Clicked += GC.Collect;

    protected override void OnEnabled()
    {
        Items.AddRange([fps, memory, textures]);
        UpdateItemsColor();
    }
}
