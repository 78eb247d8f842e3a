/// <summary>Lets the player choose between the progress here and another one on the server.</summary>
public sealed class ForceDialogsController
{
    /// <summary>True when the player is being asked now. Until one side is chosen, this comes again.</summary>
    public bool ShowDifferentProgressReceivedDialog()
    {
        if (OrvaneMain.Instance.cachedServerProgress is not { } progress) return false;
        UIManager.OpenDialog<LoadProgressDialog, AnimateTransition>().Initialize(progress);
        return true;
    }
}
