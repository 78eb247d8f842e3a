namespace Loc.Controllers;

/// <summary>The colours of the level, and which of them a new piece gets.</summary>
public sealed class Painter : LocController
{
    /// <summary>The colour indices in play.</summary>
    public List<int> Colors { get; private set; } = [];

    /// <summary>Colours that a tutorial hands out first, in this order.</summary>
    public List<int>? TipsColors { get; set; }

    public void Initialize(List<int> colors) => Colors = colors;

    public int GetRandomColor()
    {
        var pick = RandomUtils.GetRandomElement(Colors);
        if (TipsColors is not { Count: > 0 } first) return pick;
        pick = first[0];
        first.RemoveAt(0);
        return pick;
    }

    /// <summary>
    /// The colour with the most pieces that no colour bomb is destroying already. Of equal ones a later colour wins six times in ten.
    /// </summary>
    public int GetMostCommonOnGridColor()
    {
        Span<int> counts = stackalloc int[ColorsConfigData.Count];
        var grid = Loc.Grid;
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++)
                if (grid[x, y, Layer.Match]?.Colorizer is { Color: >= 0 and < ColorsConfigData.Count } colorizer) counts[colorizer.Color]++;
        foreach (var color in Loc.Flow.Restrictions.GetColorBombRestrictions())
            if ((uint)color < ColorsConfigData.Count) counts[color] = 0;
        var most = 0;
        for (var color = 1; color < ColorsConfigData.Count; color++)
            if (counts[color] > counts[most] || counts[color] == counts[most] && Host.Current.Random.Next(10) < 6) most = color;
        return most;
    }

    public List<int> GetAvailableColorsExcept(ICollection<int> bannedColors) => Colors.FindAll(color => !bannedColors.Contains(color));
}
