public sealed class SoundButton : SwitchButton
{
    protected override bool IsSwitchedOn
    {
        get => App.Models.Settings.HasSounds;
        set => App.Models.Settings.HasSounds = value;
    }
}
