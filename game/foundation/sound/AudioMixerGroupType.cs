namespace Core;

public enum AudioMixerGroupType
{
    MAIN = 0,
    MUSIC = 1,
    SOUND_FX = 2,
    UI_SOUNDS = 3,
}
