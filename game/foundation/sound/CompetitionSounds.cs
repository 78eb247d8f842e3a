namespace Core;

public sealed class CompetitionSounds : SoundSet
{
    public string PlaceGained => Clip();
    public string PlaceLost => Clip();
    public string ChestOpen => Clip();
}
