/// <summary>What the chest's dialog is about.</summary>
public enum LevelUpDialogState
{
    GetChest = 0,
    GetKey = 1,
    OpenChest = 2,
}
