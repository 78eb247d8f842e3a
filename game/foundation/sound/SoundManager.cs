namespace Core;

/// <summary>Two channels apart from the game's own sounds, with switches of their own.</summary>
[Spare]
public sealed class SoundManager : MonoSingleton<SoundManager>
{
    const int Muted = 1;

    readonly Mixer mixer = Host.One<Mixer>();
    readonly LocalSaveInt musicMute = new("MusicMuteKey"), sfxMute = new("SFXMuteKey");
    Sound? music;

    /// <summary>The channels begin as the player left them.</summary>
    public SoundManager() => (MusicMute, SfxMute) = (MusicMute, SfxMute);

    public bool MusicMute
    {
        get => musicMute.Value == Muted;
        set => Switch(musicMute, MusicGroup, value);
    }

    public bool SfxMute
    {
        get => sfxMute.Value == Muted;
        set => Switch(sfxMute, SfxGroup, value);
    }

    SoundGroup MusicGroup => mixer.Group("Master/Manager/Music");
    SoundGroup SfxGroup => mixer.Group("Master/Manager/Sfx");

    /// <summary>A piece that is playing already goes on.</summary>
    public void PlayMusic(string clip)
    {
        if (music?.Clip.Name == clip) return;
        music?.Stop();
        music = mixer.Play(mixer.Clip(clip), MusicGroup, loops: true);
    }

    public void PlaySfx(string clip) => mixer.Play(mixer.Clip(clip), SfxGroup);

    static void Switch(LocalSaveInt stored, SoundGroup group, bool isMuted)
    {
        stored.Value = isMuted ? Muted : 0;
        group.Volume = isMuted ? Decibels.Silence : 0;
    }
}
