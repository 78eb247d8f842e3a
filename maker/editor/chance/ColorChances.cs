namespace Redactor;

/// <summary>How often the most and the least frequent colour of a board come so many times, when each cell gets its colour by chance.</summary>
public static class ColorChances
{
    public static void Write(int cells, int colors, int attempts)
    {
        var factorials = new double[cells + 1];
        factorials[0] = 1;
        for (var i = 1; i <= cells; i++) factorials[i] = factorials[i - 1] * i;
        var (maxs, mins, all) = (new double[cells + 1], new double[cells + 1], Math.Pow(colors, cells));
        var counts = new int[colors];
        counts[^1] = cells;
        do
        {
            // The share of all boards on which each colour comes exactly so often.
            var share = counts.Aggregate(factorials[cells], (rest, count) => rest / factorials[count]) / all;
            maxs[counts.Max()] += share;
            mins[counts.Min()] += share;
        }
        while (NextSumVariant(counts));
        Log.Warning($"Maxs:   {Line(maxs)}");
        Log.Warning($"Mins:   {Line(mins)}");
        Log.Warning(FormattableString.Invariant($"MinAvarage={Average(mins):0.###}  MaxAverage={Average(maxs):0.###}"));

        string Line(double[] shares) => string.Join('\t', shares.Select(share => FormattableString.Invariant($"{share * attempts:0.###}")));
        static double Average(double[] shares) => shares.Select(static (share, count) => share * count).Sum();
    }

    /// <summary>Steps to the next way to write the sum of the numbers with as many of them; false after the last one.</summary>
    public static bool NextSumVariant(int[] list)
    {
        var last = list.Length - 1;
        while (last > 0 && list[last] == 0) last--;
        if (last <= 0) return false;
        var rest = list[last] - 1;
        list[last - 1]++;
        list[last] = 0;
        list[^1] = rest;
        return true;
    }
}
