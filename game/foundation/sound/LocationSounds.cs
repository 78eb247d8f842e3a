namespace Core;

/// <summary>What happens to the level as a whole.</summary>
public sealed class LocationSounds : SoundSet
{
    public string LevelGoalsDone => Clip();
    public string LevelCompleted => Clip();
    public string LevelFailed => Clip();
    public string OutOfMoves => Clip();
    public string ShowTips => Clip();
    public string Shuffling => Clip();
    public string ComplementGreat => Clip();
    public string ComplementAwesome => Clip();
    public string ComplementYummy => Clip();
    public string ConvertMoves => Clip();
    public string AddMoves => Clip();
    public string LastMoves => Clip();
    public string PickUp => Clip();
    public string Swap => Clip();
    public string WrongSwap => Clip();
    public string TaskCounted => Clip();
    public string TaskCompleted => Clip();
    public string FlyToTask => Clip();
    public string StartLevel => Clip();

    /// <summary>The score reaches a star.</summary>
    public IReadOnlyList<string> ScoreStars { get; } = Clips("ScoreStar", 3);

    /// <summary>A piece lands.</summary>
    public IReadOnlyList<string> FallDownList { get; } = Clips(nameof(FallDownList), 5);

    /// <summary>The matches of a cascade, each a step higher than the one before.</summary>
    public IReadOnlyList<string> MatchesList { get; } = Clips(nameof(MatchesList), 16);

    /// <summary>Sounds of one kind, which are numbered from 1.</summary>
    static List<string> Clips(string name, int count) =>
        [.. Enumerable.Range(1, count).Select(number => $"{nameof(LocationSounds)}.{name}{number}")];
}
