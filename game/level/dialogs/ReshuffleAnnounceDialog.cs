/// <summary>Tells that no move is left and the pieces change places.</summary>
public sealed class ReshuffleAnnounceDialog : BaseAnnounceDialog<object?>
{
    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        App.Media.Sfx.PlaySound(App.Media.Config.LocationSounds.Shuffling);
    }
}
