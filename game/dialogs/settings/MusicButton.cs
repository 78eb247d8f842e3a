public sealed class MusicButton : SwitchButton
{
    protected override bool IsSwitchedOn
    {
        get => App.Models.Settings.HasMusic;
        set => App.Models.Settings.HasMusic = value;
    }
}
