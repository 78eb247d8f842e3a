namespace Core;

/// <summary>The volumes of music and sounds, and the moods of the whole mix.</summary>
public sealed class AudioMixerController
{
    public const float VOL_OFF = Decibels.Silence, VOL_MUSIC_ON = -10, VOL_SOUND_ON = 0;

    const float MuteSeconds = .01f;

    /// <summary>The pieces of music are recorded as loud as they should be heard, so their group gives back what "on" takes away.</summary>
    const float MusicGain = -VOL_MUSIC_ON;

    readonly Mixer mixer = Host.One<Mixer>();

    public AudioMixerController()
    {
        var (master, music, sounds) = (Path(AudioMixerGroupType.MAIN), Path(AudioMixerGroupType.MUSIC), Path(AudioMixerGroupType.SOUND_FX));
        AddSnapshot(AudioMixerSnapshotType.AllON, (music, MusicGain));
        AddSnapshot(AudioMixerSnapshotType.LOCATION, (music, MusicGain));
        AddSnapshot(AudioMixerSnapshotType.SoundOff, (music, MusicGain), (sounds, VOL_OFF));
        AddSnapshot(AudioMixerSnapshotType.MusicOff, (music, VOL_OFF));
        AddSnapshot(AudioMixerSnapshotType.MUTED, (master, VOL_OFF));
        UnMute();
    }

    public float MusicVol
    {
        get => GetChanel(AudioMixerGroupType.MUSIC).Volume;
        set => GetChanel(AudioMixerGroupType.MUSIC).Volume = value;
    }

    [Spare] public float SoundVol
    {
        get => GetChanel(AudioMixerGroupType.SOUND_FX).Volume;
        set => GetChanel(AudioMixerGroupType.SOUND_FX).Volume = value;
    }

    public SoundGroup GetChanel(AudioMixerGroupType type) => mixer.Group(Path(type));

    public void MusicVolumeOn() => MusicVol = VOL_MUSIC_ON;

    public void MusicVolumeOff() => MusicVol = VOL_OFF;

    public void SoundVolumeOn() => SoundVol = VOL_SOUND_ON;

    public void SoundVolumeOff() => SoundVol = VOL_OFF;

    public void TransitionToSnapshot(AudioMixerSnapshotType snapshot, float time) => mixer.ChangeTo(Name(snapshot), time);

    [Spare] public void Mute() => TransitionToSnapshot(AudioMixerSnapshotType.MUTED, MuteSeconds);

    public void UnMute() => TransitionToSnapshot(AudioMixerSnapshotType.AllON, MuteSeconds);

    void AddSnapshot(AudioMixerSnapshotType snapshot, params (string, float)[] volumes) => mixer.AddSnapshot(Name(snapshot), volumes);

    static string Path(AudioMixerGroupType type) => type switch
    {
        AudioMixerGroupType.MUSIC => "Master/Music",
        AudioMixerGroupType.SOUND_FX => "Master/SoundFX",
        AudioMixerGroupType.UI_SOUNDS => "Master/SoundFX/UISounds",
        _ => "Master",
    };

    static string Name(AudioMixerSnapshotType snapshot) => snapshot switch
    {
        AudioMixerSnapshotType.LOCATION => "Location",
        AudioMixerSnapshotType.MUTED => "Muted",
        _ => snapshot.ToString(),
    };
}
