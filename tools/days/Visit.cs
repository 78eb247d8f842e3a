using Tests;

namespace DaysTool;

/// <summary>One run of the game, from the title until enough levels were played.</summary>
sealed class Visit : IDisposable
{
    /// <summary>Whatever changes nothing for so long has come to a stop, and a visit that lasts three hours goes round in circles.</summary>
    const int Patience = 150 * Clock.StepsPerSecond, Longest = 3 * 3600 * Clock.StepsPerSecond;

    readonly Diary diary;
    readonly Host host;
    readonly Player player;
    readonly List<string> own = [];
    LevelUpEventState? chest;
    string seen = "";
    long seenAt, looksAt;
    bool hasBegun, isGiftDue = true;

    public Visit(Habits habits, string folder, DateTime start, int levels, Diary diary)
    {
        this.diary = diary;
        host = new(seed: ++diary.Visits);
        host.Logged += entry =>
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception) Note($"{entry.Kind}: {entry.Text}");
        };
        // The game waits for its files, and days pass here in seconds.
        host.Provide<Disk>(new PromptDisk());
        player = new(host, habits, levels, diary.Visits);
        player.Ended += (text, level) => Note($"{text} level {level}");
        host.Clock.UtcNow = () => start.AddSeconds(host.Clock.RealTime + player.Thought);
        Main.Start(folder);
        UIManager.DialogManager.DialogChanged += OnOpened;
    }

    public void Play()
    {
        Note("starts the game");
        while (!player.IsDone && IsMoving())
        {
            player.Step();
            if (!hasBegun && App.Location != null)
            {
                hasBegun = true;
                isGiftDue = App.Models.Map.CanShowSmartDayliBonus();
                diary.TellBeforeFirstLevel(own);
            }
            WatchChest();
        }
        // What only the last win has brought can still be taken.
        diary.IsGiftLeft = isGiftDue && App.Models.Map.CanShowSmartDayliBonus();
        diary.Level = App.Models.MapProgressManager.MaxDoneLevel;
        Note($"leaves at level {diary.Level}, {player.Played} played");
    }

    public void Dispose() => host.Dispose();

    void Note(string text)
    {
        var boosters = string.Join('/', App.Models.User.Boosters.Select(static booster => booster.Count.Value));
        diary.Note($"{TimeUtils.Now:HH:mm} {text}; {App.Models.User.Coins.TotalCount} diamonds, {boosters} boosters");
    }

    /// <summary>
    /// A dialog is the map's own when the player has not asked for it, and no other dialog leads to it. Nobody asks for the gift of the day: it may
    /// lie on the way into a level.
    /// </summary>
    void OnOpened(string name)
    {
        if (UIManager.ScreenManager.CurrentScreen is not LevelMapScreen || (player.HasAsked && name != nameof(SmartDailyBonusDialog))
            || UIManager.DialogManager.Dialogs.Count > 1 || name == nameof(PreLevelDialog))
            return;
        own.Add(name);
        diary.Count(name);
        Note($"the map opens {name}");
    }

    void WatchChest()
    {
        var now = App.GameEventsManager.LevelUpEvent is { IsValid: true, Progress: { } progress } ? progress.state : chest;
        if (now == chest) return;
        if (chest != null && now == LevelUpEventState.KeyExpired) diary.KeysLost++;
        if (chest != null && now == LevelUpEventState.ChestOpened) diary.Chests++;
        chest = now;
    }

    bool IsMoving()
    {
        if (host.Clock.Steps < looksAt) return true;
        looksAt = host.Clock.Steps + Clock.StepsPerSecond;
        var now = $"{UIManager.GetCurrentTopView()?.GetType().Name} {App.Location?.State} {App.Location?.Model.Progress.TurnsSpent.Value}";
        if (now != seen) (seen, seenAt) = (now, host.Clock.Steps);
        if (host.Clock.Steps - seenAt < Patience && host.Clock.Steps < Longest) return true;
        Note($"Error: nothing leads on from {now}");
        return false;
    }
}
