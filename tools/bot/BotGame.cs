namespace Loc.Bot;

/// <summary>
/// A level that plays itself without a screen, on a host of its own: stepped like the real game, with all its waits and falls.
/// Games on different threads don't touch each other.
/// </summary>
public sealed class BotGame : IDisposable
{
    /// <summary>Ten minutes of the game's time: whatever takes longer between two moves has come to a stop.</summary>
    const int MaxStepsAtOnce = 10 * 60 * Clock.StepsPerSecond;

    readonly BotSkill skill;
    readonly Random choice;
    readonly MoveSight sight;
    readonly Shuffles shuffles = new();
    readonly List<long> waits = [];
    int firstMoves, spentBefore = -1;
    long? swappedAt;

    public Host Host { get; }
    public Location Level { get; }

    /// <summary>The host's steps from each swap to the next, which comes as soon as the game accepts one. The last swap has none.</summary>
    public IReadOnlyList<long> Waits => waits;

    /// <param name="isWatched">Also lets all play that is only there to be seen, which changes nothing in the game.</param>
    /// <exception cref="InvalidOperationException">The level can't be built.</exception>
    public BotGame(LevelConfigData config, int seed, BotSkill? skill = null, Action<LogEntry>? log = null, bool isWatched = false)
    {
        (this.skill, choice, Host) = (skill ?? BotSkill.BestHint, new(seed), new(seed) { IsWatched = isWatched });
        Host.Logged += log;
        Host.Provide<LevelDialogs>(shuffles);
        Level = LevelStart.Build(config) ?? throw new InvalidOperationException("The level can't be built.");
        sight = new();
    }

    /// <summary>Plays to the end.</summary>
    /// <exception cref="TimeoutException">The game has come to a stop before.</exception>
    public BotResult Play()
    {
        PlayWhile(() => Level.Result == null);
        return new(Level.State, Level.Result!.Score, Level.Result.Stars, Level.Result.MovesSpent, Host.Clock.Steps, BoardNumber())
        {
            FirstMoves = firstMoves, Shuffles = shuffles.Count,
        };
    }

    /// <summary>Plays only until the level is as good as won, and tells how many moves that took; null when the level was lost before.</summary>
    public int? PlayToGoals()
    {
        PlayWhile(() => Level.Result == null && Level.State != LocState.CompletedMode);
        return Level.State is LocState.CompletedMode or LocState.Win ? Level.Model.Progress.TurnsSpent.Value : null;
    }

    public void Dispose() => Host.Dispose();

    void PlayWhile(Func<bool> goesOn)
    {
        Host.Enter();
        while (goesOn())
            if (Level.State == LocState.Play && !Level.Queue.IsQueueBusy() && !Level.Model.Completion.IsOver) Move();
            else StepToRest();
    }

    void Move()
    {
        if (skill.Boosters > 0 && choice.NextDouble() < skill.Boosters && BotBooster.Use(Level, choice)) return;
        var moves = Level.Core.FindAllHints();
        if (moves.Count == 0) throw new TimeoutException("The board rests without a move.");
        var spent = Level.Model.Progress.TurnsSpent.Value;
        if (spent == spentBefore) throw new TimeoutException("The game refuses a move that it has offered.");
        spentBefore = spent;
        if (firstMoves == 0) firstMoves = CountSwaps(moves);
        var move = Choose(moves);
        if (swappedAt is { } last) waits.Add(Host.Clock.Steps - last);
        swappedAt = Host.Clock.Steps;
        var (from, to) = (move.CorrectElement.Point, move.WrongElement.Point);
        Level.Queue.Add(new SwipeCommand(from, to - from), StepQueuePriority.Automatch);
    }

    /// <summary>A swap that makes a match on both sides is found twice.</summary>
    static int CountSwaps(List<HintData> moves) =>
        moves.DistinctBy(static move =>
            (move.CorrectElement.Point + move.WrongElement.Point, (move.CorrectElement.Point - move.WrongElement.Point).Abs())).Count();

    HintData Choose(List<HintData> moves)
    {
        moves = skill.See(moves, choice);
        if (!skill.KnowsGoals) return moves.Aggregate(static (best, move) => move.IsBetterThan(best) ? move : best);
        sight.Read();
        return moves.MaxBy(sight.Judge)!;
    }

    void StepToRest()
    {
        var (start, state) = (Host.Clock.Steps, Level.State);
        while (Level.Result == null && Level.State == state && (state != LocState.Play || Level.Queue.IsQueueBusy()))
        {
            if (Host.Clock.Steps - start > MaxStepsAtOnce) throw new TimeoutException($"The game has come to a stop in the state {Level.State}.");
            Host.Step();
        }
    }

    int BoardNumber()
    {
        var number = 0;
        foreach (var element in Level.Grid.GetAllElements())
        {
            var (place, color, hp) = (element.Point, element.Colorizer?.Color ?? -1, element.Armor?.Hp ?? 0);
            foreach (var part in (ReadOnlySpan<int>)[place.X, place.Y, (int)place.Layer, (int)element.Type, color, hp])
                number = unchecked(number * 31 + part);
        }
        return number;
    }

    /// <summary>Nobody has to be told, but it is good to know how often the pieces had to change places.</summary>
    sealed class Shuffles : LevelDialogs
    {
        public int Count { get; private set; }

        public override void AnnounceReshuffle(Action onHidden)
        {
            Count++;
            onHidden();
        }
    }
}
