namespace Loc.View.Elements.Controllers;

/// <summary>The piece's colour.</summary>
public sealed class Colorizer : ElementContextBehaviour
{
    int color;

    /// <summary>False for a coloured piece that matches and colour queries pass over.</summary>
    public bool takePartInMatch { get; set; } = true;

    /// <summary>The level chose the colour instead of drawing it. Forgotten when the object leaves the board.</summary>
    public bool IsFixedColor { get; set; }

    public int Color
    {
        get => color;
        set
        {
            color = value;
            Element.Renderer.UpdateColor();
        }
    }

    protected override void OnDisabled() => IsFixedColor = false;
}
