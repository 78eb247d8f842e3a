namespace Loc.Models.Types;

/// <summary>How a cell takes part in falling. The values are stored in level data.</summary>
public enum CellType
{
    Normal = 0,

    /// <summary>Pieces fall through without stopping.</summary>
    Passable = 1,

    /// <summary>Ends a fall path.</summary>
    Impassable = 2,

    /// <summary>Ends a fall path, and lets new pieces into the path below.</summary>
    Faucet = 3,
}
