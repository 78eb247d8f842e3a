namespace LevelTool;

/// <summary>Measures how long each level holds its players between two swaps, until the goals are reached.</summary>
static class Waits
{
    const int Games = 60;

    public static int Run(List<LevelFile> levels, Order order)
    {
        Console.WriteLine($"level\tcolours\tmoves\t{WaitShares.Header}");
        var (all, tooLong) = (new List<long>(), 0);
        foreach (var level in levels)
        {
            var crowd = new Crowd(level.Config, order);
            var waits = crowd.Play(order.Games ?? Games, static game =>
            {
                game.PlayToGoals();
                return game.Waits;
            }).SelectMany(static waits => waits).ToList();
            var shares = new WaitShares(waits);
            Console.WriteLine(
                $"{level.Number}\t{level.Config.Colors.EnabledColors.Count(static isEnabled => isEnabled)}\t{level.Config.Goals.Moves}\t{shares}");
            foreach (var fault in crowd.Faults) Console.WriteLine($"{level.Number}: {fault.Key} (seed {fault.Value})");
            if (shares.Judge(level.Number) != null) tooLong++;
            all.AddRange(waits);
        }
        Console.WriteLine($"all\t\t{all.Count}\t{new WaitShares(all)}\t{tooLong} of {levels.Count} levels hold the player too often");
        return 0;
    }
}
