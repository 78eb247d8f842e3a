namespace Loc.View.Elements;

/// <summary>The hammer lights what is not lit yet.</summary>
public sealed class TriggerEInput : EInput
{
    public TriggerEInput() => swipeEnabled = false;

    public override bool AcceptBooster(BoosterType booster) =>
        booster == BoosterType.HummerBooster ? Element.Armor is TriggerArmor { IsTriggered: false } : base.AcceptBooster(booster);
}
