namespace Redactor.Restrictions;

/// <summary>All rules, in the order in which their complaints are shown.</summary>
public sealed class LevelRestrictions
{
    /// <summary>A level that breaks one of these is not played.</summary>
    readonly List<BaseRestriction> restrictions =
    [
        new GravityDataRestriction(), new FormElementRestriction(), new RandomElementRestriction(), new TaskGoalRestriction(),
        new JellyGoalRestriction(), new CombinationRestriction(), new StaticSpinShooterRestriction(), new DropDownElementRestriction(),
    ];

    /// <summary>These only find what is odd, and may be meant so.</summary>
    readonly List<BaseRestriction> hints =
    [
        new ColoredElementRestriction(), new FootprintRestriction(), new ReachableGoalRestriction(), new ReachedGoalRestriction(),
        new BasketPlaceRestriction(), new LimitationsRestriction(), new ColorCountRestriction(),
    ];

    public List<string> GetMessages(LevelConfigData levelData) => Ask(restrictions, levelData);

    public List<string> GetHints(LevelConfigData levelData) => Ask(hints, levelData);

    static List<string> Ask(List<BaseRestriction> rules, LevelConfigData levelData) => [.. rules.SelectMany(rule => rule.GetRestrictions(levelData))];
}
