namespace Loc.Controllers;

/// <summary>The controllers that others ask by name.</summary>
public sealed class Flow
{
    public RandomController Random { get; set; } = null!;
    public HintController Hint { get; set; } = null!;
    public RestrictionsController Restrictions { get; set; } = null!;
}
