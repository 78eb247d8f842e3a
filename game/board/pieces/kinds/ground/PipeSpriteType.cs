namespace Loc.View.Elements.Assemblies;

/// <summary>The shapes of a section of pipe. The first six are pictures, the last two are turns of the straight one.</summary>
public enum PipeSpriteType
{
    LEFT_TOP = 0,
    RIGTH_TOP = 1,
    RIGHT_BOTTOM = 2,
    LEFT_BOTTOM = 3,
    STRAIGHT = 4,
    CONNECTOR = 5,
    STRAIGHT_VERTICAL = 100,
    STRAIGHT_HORIZONTAL = 101,
}
