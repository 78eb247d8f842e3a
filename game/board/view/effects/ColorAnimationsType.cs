namespace Loc.View.Animations;

/// <summary>Which colour-bomb show: alone, with another bomb, or two of them.</summary>
public enum ColorAnimationsType
{
    Simple = 1,
    Gyper = 2,
    ColorGyper = 3,
}
