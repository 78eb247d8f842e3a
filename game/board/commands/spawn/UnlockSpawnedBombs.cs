namespace Loc.Commands;

/// <summary>Lets every bomb on the board go off again; new ones wait for this until all has fallen.</summary>
public sealed class UnlockSpawnedBombs : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        foreach (var element in Loc.Grid.GetAllElements())
            if (element.Armor is BombArmor armor) armor.IsLocked = false;
        yield break;
    }
}
