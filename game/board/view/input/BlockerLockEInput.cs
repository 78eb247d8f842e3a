namespace Loc.View.Elements;

/// <summary>
/// A cover takes the hammer and the bomb, and the colour booster for the coloured piece under it. A player who tries to move that piece sees
/// the cover hold.
/// </summary>
public sealed class BlockerLockEInput : EInput
{
    bool animPlayed;

    public BlockerLockEInput() => swipeEnabled = false;

    public override bool AcceptBooster(BoosterType booster) =>
        booster != BoosterType.ColorBooster || Loc.Grid[Element.Point.ToLayer(Layer.Match)]?.Colorizer != null;

    public override void OnAdd()
    {
        base.OnAdd();
        animPlayed = false;
    }

    protected override void OnClickAction() => Shake();

    protected override void OnSwipeAction() => Shake();

    void Shake()
    {
        if (animPlayed || Element.Type == ElementType.ElementsBasketBlocker || Element.Armor is not { Hp: >= 0 and var hp }) return;
        Run(Rattle(hp));
        Media.Sfx.PlaySound(Media.Config.ElementsSounds.LockerShake, pan: Loc.Grid.PanOf(Element.Point));
    }

    IEnumerator<Wait> Rattle(int hp)
    {
        animPlayed = true;
        yield return Effects.ShowBlockerLockClick(Element.Point, hp).Pose(Element).Ended;
        animPlayed = false;
    }
}
