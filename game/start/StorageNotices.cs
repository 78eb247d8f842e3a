/// <summary>
/// Tells the player when nothing can be kept, and when an older state had to serve. A level is not interrupted for it, but the game doesn't end
/// before the player knows.
/// </summary>
public sealed class StorageNotices : Component
{
    readonly Disk disk = Host.One<Disk>();
    bool hasToldOfRefusal, hasToldOfOlderState;

    protected override void OnCreated() => Object.Host.Closing += MayClose;

    protected override void OnDestroyed() => Object.Host.Closing -= MayClose;

    protected override void OnUpdate()
    {
        // Each time that it begins anew, what was won meanwhile is at stake.
        hasToldOfRefusal &= disk.IsRefusing;
        if (UIManager.ScreenManager.CurrentScreen is not { Phase: ViewPhase.Shown, IsQuiet: true }) return;
        if (disk.HasOlderState) Tell(ref hasToldOfOlderState, LocalizationFieldKey.ui_older_progress);
        if (disk.IsRefusing) Tell(ref hasToldOfRefusal, LocalizationFieldKey.ui_not_kept);
    }

    bool MayClose()
    {
        Host.One<Settings>().Flush();
        if (!disk.IsRefusing || hasToldOfRefusal) return true;
        Tell(ref hasToldOfRefusal, LocalizationFieldKey.ui_not_kept);
        return false;
    }

    static void Tell(ref bool isTold, LocalizationFieldKey notice)
    {
        if (isTold) return;
        isTold = true;
        InfoDialog.Warn(notice).IgnoreForceClose = true;
    }
}
