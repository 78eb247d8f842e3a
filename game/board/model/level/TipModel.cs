namespace Loc.Models;

/// <summary>The tutorial of the level being played.</summary>
public sealed class TipModel
{
    /// <summary>Null for a level without a tutorial.</summary>
    public TipsData? LevelTip { get; }

    /// <summary>The player wants to see no more of it.</summary>
    public bool IsSkipped { get; set; }

    /// <summary>The tip that is shown keeps the usual hints away.</summary>
    public bool HintChanged { get; set; }
    [Spare] public int SkipedTipsIndex { get; set; }

    static TipsConfigLoaderController Tips => Host.One<TipsConfigLoaderController>();

    public TipModel(int levelNum)
    {
        LevelTip = Tips.GetTipDataByLevel(levelNum);
        LevelTip?.Initialize();
    }

    [Spare] public static bool IsTipAvalible(int levelNum) => Tips.GetTipDataByLevel(levelNum) != null;
}
