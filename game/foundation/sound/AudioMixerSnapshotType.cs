namespace Core;

public enum AudioMixerSnapshotType
{
    AllON = 0,
    LOCATION = 1,
    SoundOff = 2,
    MUTED = 3,
    MusicOff = 4,
}
