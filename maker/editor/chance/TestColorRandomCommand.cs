using Loc.Commands.Builders;

namespace Redactor;

/// <summary>
/// Builds the board of a level many times without showing it, and writes into the log how many sweets of each colour it had. Beside it stands
/// what pure chance would give.
/// </summary>
public sealed class TestColorRandomCommand(ILevelData levelData) : ICommand
{
    const int Attempts = 50, ColorsCount = 4;

    public IEnumerator<Wait> Execute()
    {
        yield return Wait.EndOfStep;
        var location = new LocationData { Id = -1, IsEditor = true, Name = levelData.Name, LevelData = levelData };
        var (lines, totals, size) = (new List<string> { "Colors:", "" }, new int[ColorsCount], Point.Zero);
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var build = new BuildLocCommand(location, simulation: true, preload: false);
            yield return Wait.For(build.Execute());
            if (build.HasFailed) yield break;
            yield return Wait.For(new GravityCommand(simulation: true).Execute());
            var (grid, counts) = (App.Location!.Grid, new int[ColorsCount]);
            foreach (var point in grid.GetEnumerable(Layer.Match))
                if (grid[point]?.Colorizer?.Color is >= 0 and < ColorsCount and var color) counts[color]++;
            for (var color = 0; color < ColorsCount; color++) totals[color] += counts[color];
            lines.Add(string.Join('\t', counts));
            size = new(grid.SizeX, grid.SizeY);
            App.Location.Destroy();
        }
        Log.Warning(string.Join('\n', lines));
        Log.Warning(string.Join('\t', totals));
        ColorChances.Write(size.X * size.Y, ColorsCount, Attempts);
    }
}
