namespace Loc.Core.Matching;

public enum HintType
{
    /// <summary>A swap that forms a figure.</summary>
    Simple = 0,

    /// <summary>Two bombs that react with each other.</summary>
    BombBomb = 1,

    /// <summary>A colour bomb and a piece.</summary>
    BombSimple = 2,

    /// <summary>Made by hand, for a lesson.</summary>
    Manual = 3,
}
