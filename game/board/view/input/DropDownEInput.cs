namespace Loc.View.Elements;

/// <summary>A treasure can be swapped, but only a bomb moves what is around it.</summary>
public sealed class DropDownEInput : EInput
{
    public override bool AcceptBooster(BoosterType booster) => booster == BoosterType.BombBooster;
}
