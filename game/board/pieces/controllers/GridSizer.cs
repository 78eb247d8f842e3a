namespace Loc.View.Elements.Controllers;

/// <summary>How many cells a large piece covers.</summary>
public sealed class GridSizer : ElementContextBehaviour
{
    public ComplexElementType ComplexElementType { get; set; }

    /// <summary>Width and height in cells.</summary>
    public Point Size { get; set; } = new(1, 1);
}
