namespace Core;

/// <summary>The names of all sounds, in sets. A sound's file is called like its property, in a folder called like its set.</summary>
public sealed class AppSoundsConfig
{
    public ElementsSounds ElementsSounds { get; } = new();
    public GyperReactionsSounds GyperReactionsSounds { get; } = new();
    public BoostersSounds BoostersSounds { get; } = new();
    public UISounds UISounds { get; } = new();
    public LocationSounds LocationSounds { get; } = new();
    public LevelUpSounds LevelUpSounds { get; } = new();
    public LuckyBoxSounds LuckyBoxSounds { get; } = new();
    public CompetitionSounds CompetitionSounds { get; } = new();
}
