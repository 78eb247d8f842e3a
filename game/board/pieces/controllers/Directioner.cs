namespace Loc.View.Elements.Controllers;

/// <summary>The direction that the piece faces.</summary>
public sealed class Directioner : ElementContextBehaviour
{
    public Directions Direction
    {
        get;
        set
        {
            field = value;
            Element.Renderer.UpdateDirection();
        }
    }
}
