namespace Loc.View.Elements;

/// <summary>A piece that stands fast: only the hammer and the bomb touch it.</summary>
public sealed class StaticEInput : EInput
{
    protected override void OnCreated()
    {
        base.OnCreated();
        swipeEnabled = false;
    }

    public override bool AcceptBooster(BoosterType booster) => booster is BoosterType.HummerBooster or BoosterType.BombBooster;
}
