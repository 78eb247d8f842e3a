namespace Loc.View.Elements.Controllers;

/// <summary>Turns the piece clockwise by a quarter in every turn.</summary>
public sealed class SpinMover : MoverBase
{
    public override void Move()
    {
        if (Element.Directioner is { } directioner) directioner.Direction = DirectionsConfig.GetNext(directioner.Direction);
    }
}
