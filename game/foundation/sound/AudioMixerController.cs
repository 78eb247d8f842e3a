namespace Core;

/// <summary>The player's switches for music and sound.</summary>
public sealed class AudioMixerController
{
    public const string MUSIC = "Master/Music";
    public const string SOUND_FX = "Master/SoundFX";

    readonly Mixer mixer = Host.One<Mixer>();

    public void MusicVolumeOn() => mixer.Group(MUSIC).IsMuted = false;

    public void MusicVolumeOff() => mixer.Group(MUSIC).IsMuted = true;

    public void SoundVolumeOn() => mixer.Group(SOUND_FX).IsMuted = false;

    public void SoundVolumeOff() => mixer.Group(SOUND_FX).IsMuted = true;
}
