namespace Loc.Models.Config;

/// <summary>The tutorials of all levels.</summary>
public sealed class TipsConfigLoaderController
{
    const string File = "tipsQB.xml";

    public List<TipsData> TipsDataList { get; private set; } = [];

    /// <summary>Takes the tutorials that the game was shipped with.</summary>
    public void Initialize()
    {
        if (Host.One<Content>().Text(File) is { } tips) Load(tips);
    }

    /// <summary>Takes the tutorials of a file. A damaged one changes nothing, and what is wrong in it is returned.</summary>
    public string? Load(string xml)
    {
        try
        {
            TipsDataList = TipsXMLHelper.ParseLevelsXML(xml);
            return null;
        }
        catch (Exception exception)
        {
            var problem = $"The tips can't be read: {exception.Message}";
            Log.Error(problem);
            return problem;
        }
    }

    public TipsData? GetTipDataByLevel(int levelNum) => TipsDataList.Find(tips => tips.LevelNum == levelNum);
}
