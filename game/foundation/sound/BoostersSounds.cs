namespace Core;

public sealed class BoostersSounds : SoundSet
{
    public string HummerBooster => Clip();
    public string BombBooster => Clip();
    public string ColorBooster => Clip();
    public string CantUseBooster => Clip();
}
