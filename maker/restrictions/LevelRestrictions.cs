namespace Redactor.Restrictions;

/// <summary>All rules, in the order in which their complaints are shown.</summary>
public sealed class LevelRestrictions
{
    readonly List<BaseRestriction> restrictions =
    [
        new GravityDataRestriction(), new FormElementRestriction(), new RandomElementRestriction(), new TaskGoalRestriction(), new JellyGoalRestriction(),
        new CombinationRestriction(), new StaticSpinShooterRestriction(), new DropDownElementRestriction(), new ColoredElementRestriction(),
        new FootprintRestriction(), new ReachableGoalRestriction(), new ReachedGoalRestriction(), new BasketPlaceRestriction(), new LimitationsRestriction(),
        new ColorCountRestriction(),
    ];

    public List<string> GetMessages(LevelConfigData levelData) => [.. restrictions.SelectMany(restriction => restriction.GetRestrictions(levelData))];
}
