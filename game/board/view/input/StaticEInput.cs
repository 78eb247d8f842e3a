namespace Loc.View.Elements;

/// <summary>
/// A piece that stands fast: only the bomb touches it, which works around it too, and the hammer where a blow does something.
/// </summary>
public sealed class StaticEInput : EInput
{
    public StaticEInput() => swipeEnabled = false;

    public override bool AcceptBooster(BoosterType booster) =>
        booster == BoosterType.BombBooster || booster == BoosterType.HummerBooster && Element.Armor is not StaticArmor;
}
