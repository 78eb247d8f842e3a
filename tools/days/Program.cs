using System.Globalization;
using DaysTool;

const string Help = """
    PLAYER [DAYS] [FILE]   lives sixty days, or so many, as a player of the whole game, and writes a diary

    PLAYER is casual (four levels a day), regular (twelve), eager (thirty-five, and buys), brief (one, and leaves at its result)
    or rare (two every third day).
    The diary ends with what the days brought: gifts, keys, and what the map had to say before each visit's first level.
    TZ=Europe/Berlin lets clocks change on the way. A release build lives twice as fast: dotnet run -c Release --project tools/days
    """;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args.Length == 0 || Habits.Of(args[0]) is not { } habits || !int.TryParse(args.ElementAtOrDefault(1) ?? "60", out var days))
{
    Console.Error.WriteLine(Help);
    return 2;
}
var file = args.ElementAtOrDefault(2) ?? $"{args[0]}.txt";
using (var diary = new Diary(file)) new Life(habits, diary).Live(days);
Console.WriteLine(file);
return 0;
