namespace Loc.View.Elements.Controllers;

/// <summary>The piece's own move, made at the start of every successful turn.</summary>
public abstract class MoverBase : ElementContextBehaviour
{
    public abstract void Move();
}
