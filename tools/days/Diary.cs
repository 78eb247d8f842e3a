namespace DaysTool;

/// <summary>Writes down what happens, and at the end what came of it.</summary>
sealed class Diary(string file) : IDisposable
{
    readonly StreamWriter text = new(file) { AutoFlush = true };
    readonly Dictionary<string, (int Count, int FirstDay)> dialogs = [];
    readonly List<int> beforeFirstLevel = [];
    int day, giftsMissed;

    public int Visits { get; set; }
    public int Level { get; set; }
    public int KeysLost { get; set; }
    public int Chests { get; set; }

    /// <summary>The gift of the day was due when the player left.</summary>
    public bool IsGiftLeft { get; set; }

    public void Begin(int day)
    {
        EndDay();
        this.day = day;
        text.WriteLine($"== day {day}");
    }

    public void Note(string line) => text.WriteLine($"   {line}");

    public void Count(string dialog) =>
        dialogs[dialog] = dialogs.TryGetValue(dialog, out var before) ? before with { Count = before.Count + 1 } : (1, day);

    /// <param name="dialogs">What the map opened by itself since the visit began.</param>
    public void TellBeforeFirstLevel(List<string> dialogs) => beforeFirstLevel.Add(dialogs.Count);

    public void Dispose()
    {
        EndDay();
        text.WriteLine($"""

            levels won          {Level}
            gifts of the day    {dialogs.GetValueOrDefault(nameof(SmartDailyBonusDialog)).Count} taken, {giftsMissed} missed
            treasure chests     {Chests} opened, {KeysLost} keys lost
            before the first level of a visit the map opened
            """);
        foreach (var group in beforeFirstLevel.GroupBy(static count => count).OrderBy(static group => group.Key))
            text.WriteLine($"{group.Key,6} dialogs {group.Count()} times");
        text.WriteLine("opened by the map, and first on day");
        foreach (var (name, (count, first)) in dialogs.OrderByDescending(static dialog => dialog.Value.Count))
            text.WriteLine($"{count,6} {first,3} {name}");
        text.Dispose();
    }

    void EndDay()
    {
        if (IsGiftLeft) giftsMissed++;
        IsGiftLeft = false;
    }
}
