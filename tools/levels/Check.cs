using Loc.Bot;
using Redactor.Restrictions;

namespace LevelTool;

/// <summary>Plays each level many times. Prints a table, and under it what should be changed.</summary>
static class Check
{
    const int Games = 200, Tolerance = 7, FewMoves = 5, ManyShuffles = 30;

    public static int Run(List<LevelFile> levels, Order order)
    {
        Console.WriteLine("level\ttarget\twins\tmoves\tleft\tswaps\tshuffles\tstars 1\t2\t3\tsteps");
        var complaints = new List<string>();
        foreach (var level in levels) complaints.AddRange(Play(level, order).Select(complaint => $"{level.Number}: {complaint}"));
        Console.WriteLine();
        foreach (var complaint in complaints) Console.WriteLine(complaint);
        Console.WriteLine($"{levels.Count} levels, {complaints.Count} complaints");
        return complaints.Count > 0 ? 1 : 0;
    }

    static List<string> Play(LevelFile level, Order order)
    {
        var crowd = new Crowd(level.Config, order);
        var played = crowd.Play(order.Games ?? Games, static game => (Result: game.Play(), game.Waits));
        var games = played.ConvertAll(static game => game.Result);
        var (complaints, rules) = (new List<string>(level.Complaints), new LevelRestrictions());
        using (new Host()) complaints.AddRange([.. rules.GetMessages(level.Config), .. rules.GetHints(level.Config)]);
        complaints.AddRange(crowd.Faults.Select(static fault => $"{fault.Key} (seed {fault.Value})"));
        if (games.Count == 0) return complaints;

        var won = games.FindAll(static game => game.HasWon);
        var wins = Percent(won.Count, games.Count);
        var left = won.Count == 0 ? 0 : won.Select(game => level.Config.Goals.Moves - game.Moves).Order().ElementAt(won.Count / 2);
        var swaps = games.Average(static game => game.FirstMoves);
        var shuffles = Percent(games.Sum(static game => game.Shuffles), games.Count);
        var stars = Enumerable.Range(1, 3).Select(stars => Percent(won.Count(game => game.Stars == stars), won.Count)).ToList();
        Console.WriteLine(
            $"{level.Number}\t{level.Target}\t{wins}\t{level.Config.Goals.Moves}\t{left}\t{swaps:0}\t{shuffles}\t"
            + $"{stars[0]}\t{stars[1]}\t{stars[2]}\t{games.Average(static game => game.Steps):0}");

        if (won.Count == 0) complaints.Add("Nobody wins.");
        else if (order.Skill == BotSkill.Player && Math.Abs(wins - level.Target) > Tolerance)
            complaints.Add($"{wins} of 100 win, and not {level.Target}.");
        if (won.Count > 0 && order.Skill == BotSkill.Player && stars[2] is < 5 or > 40) complaints.Add($"{stars[2]} of 100 winners get three stars.");
        if (swaps < FewMoves) complaints.Add($"There are only {swaps:0} moves at the start.");
        if (shuffles > ManyShuffles) complaints.Add($"There are {shuffles} shuffles in 100 games.");
        if (new WaitShares([.. played.SelectMany(static game => game.Waits)]).Judge(level.Number) is { } complaint) complaints.Add(complaint);
        return complaints;
    }

    static int Percent(int part, int whole) => (int)Math.Round(100.0 * part / Math.Max(whole, 1));
}
