/// <summary>Tells that the key is gone. That counts as told as soon as it is seen.</summary>
public sealed class LevelUpAnnounceDialog : BaseDialog
{
    [Bind] readonly Button okButton = null!;

    protected override void OnCreated() => AddController(okButton, Close);

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        App.GameEventsManager.LevelUpEvent.Progress!.MarkExpireKeyAnnounced();
    }
}
