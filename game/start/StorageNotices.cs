/// <summary>Tells the player, once each, when nothing can be kept and when an older state had to serve. A level is not interrupted for it.</summary>
public sealed class StorageNotices : Component
{
    readonly DiskHealth disk = Host.One<DiskHealth>();
    bool hasToldOfRefusal, hasToldOfOlderState;

    protected override void OnUpdate()
    {
        if (UIManager.ScreenManager.CurrentScreen is not { Phase: ViewPhase.Shown, IsQuiet: true }) return;
        if (disk.HasOlderState) Tell(ref hasToldOfOlderState, "ui_older_progress");
        if (disk.IsRefusing) Tell(ref hasToldOfRefusal, "ui_not_kept");
    }

    static void Tell(ref bool isTold, string notice)
    {
        if (isTold) return;
        isTold = true;
        InfoDialog.Warn(notice).IgnoreForceClose = true;
    }
}
