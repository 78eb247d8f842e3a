namespace Loc.Models.Goals;

/// <summary>Asks for swaps of two bombs. Bombs that clear a row and bombs that clear a column count alike.</summary>
public sealed class SwipeBombsGoal : LocController, IGoal
{
    readonly List<ICommand> reactions = [];

    public ElementType Type1 { get; private set; }
    public ElementType Type2 { get; private set; }
    public int Total { get; private set; }
    public int Current { get; private set; }
    public GoalsType GoalType => GoalsType.Combinations;
    public int GoalStatsId => -1;

    public void Initialize(ElementType type1, ElementType type2, int total)
    {
        (Type1, Type2, Total) = (type1, type2, total);
        reactions.Clear();
        AddReaction(type1, type2);
        if (DirectedBomb.IsDirectedType(type1)) AddReaction(DirectedBomb.GetOtherType(type1), type2);
        if (DirectedBomb.IsDirectedType(type2))
            AddReaction(type1 == type2 ? DirectedBomb.GetOtherType(type1) : type1, DirectedBomb.GetOtherType(type2));
    }

    public override void OnStep()
    {
        var count = 0;
        foreach (var reaction in reactions) count += Loc.Model.Progress.TotalExecutedGyperReactions.Total(reaction);
        Current = count;
    }

    void AddReaction(ElementType type1, ElementType type2)
    {
        if (Loc.Model.Config.Reactions.FindCommand(type1, type2) is { } reaction && !reactions.Contains(reaction)) reactions.Add(reaction);
    }
}
