namespace Loc.View;

/// <summary>The ground under one cell of the board.</summary>
public class CellBackCellView : LocContextBehaviour
{
    float edgesAlpha = 1;

    public Point Point { get; set; }

    /// <summary>How much is seen of the outline where the cell borders on no other.</summary>
    public float GetEdgesAlpha() => edgesAlpha;

    public virtual void SetEdgesAlpha(float alpha) => edgesAlpha = alpha;
}
