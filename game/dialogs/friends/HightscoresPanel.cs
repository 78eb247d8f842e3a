/// <summary>A list of the best players.</summary>
public sealed class HightscoresPanel : DataContextItem<IReadOnlyList<UserScoreData>>
{
    [Bind] readonly ItemsGenerator itemsGenerator = null!;

    protected override void OnInitialize()
    {
        itemsGenerator.Clear();
        itemsGenerator.Generate<UserScorePanel, UserScoreData>(ContextData);
    }
}
