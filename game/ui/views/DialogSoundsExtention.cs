namespace Core.UI;

public static class DialogSoundsExtention
{
    static AppSoundsConfig Sounds => MediaController.Current.Config;

    public static void PlayInSound(this BaseDialog dialog)
    {
        if (dialog.SoundsType == DialogSounds.None) return;
        MediaController.Current.Sfx.PlaySound(dialog.SoundsType switch
        {
            DialogSounds.OutOfMoves => Sounds.LocationSounds.OutOfMoves,
            DialogSounds.LevelFailed => Sounds.LocationSounds.LevelFailed,
            DialogSounds.LevelGoalsDone => Sounds.LocationSounds.LevelGoalsDone,
            DialogSounds.LevelCompleted => Sounds.LocationSounds.LevelCompleted,
            DialogSounds.ShowTips => Sounds.LocationSounds.ShowTips,
            _ => Sounds.UISounds.DialogIn,
        });
    }

    public static void PlayOutSound(this BaseDialog dialog)
    {
        if (dialog.SoundsType != DialogSounds.None) MediaController.Current.Sfx.PlaySound(Sounds.UISounds.DialogOut);
    }
}
