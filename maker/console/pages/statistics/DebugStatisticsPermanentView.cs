/// <summary>The figures of the statistics page, small and over the running game.</summary>
public sealed class DebugStatisticsPermanentView : BasePermanentView
{
    public const int SHOW_ORDER = 13100;

    [Bind("FpsStatistic")] public readonly FpsStatistic Fps = null!;
    [Bind("MemoryStatistic")] public readonly MemoryStatistic Memory = null!;
    [Bind("TexturesStatistic")] public readonly TexturesStatistic Textures = null!;
}
