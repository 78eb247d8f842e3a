/// <summary>Dialogs that do not wait for the character to arrive somewhere.</summary>
public enum UrgentDialogType
{
    LevelUp = 0,
    RemoveAds = 1,
}
