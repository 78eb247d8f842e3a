namespace Loc.View.Elements;

/// <summary>A cover takes the hammer and the bomb, and the colour booster for the coloured piece under it.</summary>
public sealed class BlockerLockEInput : EInput
{
    protected override void OnCreated() => swipeEnabled = false;

    public override bool AcceptBooster(BoosterType booster) =>
        booster != BoosterType.ColorBooster || Loc.Grid[Element.Point.ToLayer(Layer.Match)]?.Colorizer != null;
}
