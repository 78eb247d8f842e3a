namespace Redactor.Restrictions;

/// <summary>Few colours on a large field cascade without end, so the game takes all the usual ones there.</summary>
public sealed class ColorCountRestriction() : SimpleRestriction("Too few colors for so large a field: players get all the usual ones")
{
    protected override bool Check() => LevelData.Colors.AreEnoughFor(Grid);
}
