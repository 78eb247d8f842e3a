namespace Loc.View;

/// <summary>How the line runs through a corner; not turned, the cells lie below, to the lower right, or everywhere but to the upper left.</summary>
public enum OutlineShape
{
    Straight,
    Outer,
    Inner,
}
