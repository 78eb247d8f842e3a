namespace Core;

/// <summary>Two bombs that were swapped with each other.</summary>
public sealed class GyperReactionsSounds : SoundSet
{
    public string FlyFlyGyperReaction => Clip();
    public string FlyBombGyperReaction => Clip();
    public string BombBombGyperReaction => Clip();
}
