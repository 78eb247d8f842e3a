namespace Loc.Core.Matching;

/// <summary>How many quarter turns counter-clockwise a figure has made from its base form.</summary>
public enum FigureRotation
{
    Rotation0 = 0,
    Rotation90 = 1,
    Rotation180 = 2,
    Rotation270 = 3,
}
