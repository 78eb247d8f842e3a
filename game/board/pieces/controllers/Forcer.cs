namespace Loc.View.Elements.Controllers;

/// <summary>Gives its cell a gravity of its own.</summary>
public sealed class Forcer : ElementContextBehaviour
{
    public GravityDirection Direction { get; private set; }

    public void ChangeDirection(GravityDirection direction) => Direction = direction;
}
