namespace Core;

public sealed class LevelUpSounds : SoundSet
{
    public string ChestAppear => Clip();
    public string ChestOpen => Clip();
    public string KeyAppear => Clip();
    public string ChestFly => Clip();
}
