using Loc.Bot;

namespace DaysTool;

/// <summary>How somebody plays.</summary>
/// <param name="FirstDay">In local time.</param>
/// <param name="Visits">The visits of a day, counted from 1: at which hour, and how many levels are played.</param>
/// <param name="Skill">How well moves are chosen.</param>
/// <param name="Seconds">So long each is thought over.</param>
sealed record Habits(DateTime FirstDay, Func<int, (double Hour, int Levels)[]> Visits, BotSkill Skill, float Seconds)
{
    /// <summary>Days on which the game stays closed.</summary>
    public int[] Missed { get; init; } = [];

    /// <summary>Spends all practice money.</summary>
    public bool Buys { get; init; }

    /// <summary>Watches the little scenes for diamonds, and plays the Lucky Box.</summary>
    public bool Watches { get; init; }

    /// <summary>Pays for more moves when at least this share of the goals is done, and so many diamonds are there.</summary>
    public (float Done, int Diamonds) GoesOn { get; init; } = (.88f, 3000);

    /// <summary>Closes the window at a level's result, without a look at the map.</summary>
    public bool IsInAHurry { get; init; }

    static readonly DateTime spring = new(2026, 3, 9), autumn = new(2026, 10, 5);

    /// <summary>Each is away on some days, and meets a night in which clocks change.</summary>
    public static Habits? Of(string name) => name switch
    {
        "casual" =>
            new(autumn, static day => day % 3 == 2 ? [(8.2, 2), (21.5, 2)] : [(20.4, 4)], BotSkill.Player,
                2) { Missed = [6, 13, 14, 22, 31, 32, 33, 45] },
        "regular" =>
            new(spring, static day => day % 5 == 4 ? [(13, 12)] : [(7.4, 5), (19.7, 7)], BotSkill.Player,
                2) { Missed = [17, 18, 40], Watches = true, GoesOn = (.88f, 0) },
        "eager" =>
            new(spring, static _ => [(12.1, 14), (20.8, 21)], new(.7, .1, KnowsGoals: true),
                1.2f) { Missed = [12], Watches = true, Buys = true, GoesOn = (.8f, 0) },
        "brief" => new(autumn, static _ => [(7.5, 1)], BotSkill.Player, 2) { IsInAHurry = true },
        "rare" => new(spring, static day => day % 3 == 1 ? [(19.5, 2)] : [], BotSkill.Player, 2),
        _ => null,
    };
}
