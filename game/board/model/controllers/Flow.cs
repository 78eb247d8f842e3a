using Loc.Core.History;

namespace Loc.Controllers;

/// <summary>The controllers that others ask by name.</summary>
public sealed class Flow
{
    [Spare] public UndoRedo UndoRedo { get; set; } = null!;
    public RandomController Random { get; set; } = null!;
    public HintController Hint { get; set; } = null!;
    public RestrictionsController Restrictions { get; set; } = null!;
}
