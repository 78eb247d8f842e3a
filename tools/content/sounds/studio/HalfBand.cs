namespace ContentBuilder.Sounds;

/// <summary>Takes every second sample out of a loop, and puts it back, without a trace below 9 kHz.</summary>
static class HalfBand
{
    /// <summary>Samples on each side that the ones between them are made of.</summary>
    const int Reach = 32;

    /// <summary>What the neighbours at 1, 3, 5 ... samples' distance count. Those at even distances count nothing.</summary>
    static readonly double[] weights = [.. Enumerable.Range(0, Reach / 2).Select(i => Weight(2 * i + 1))];

    public static float[] Halve(float[] loop)
    {
        var half = new float[loop.Length / 2];
        for (var i = 0; i < half.Length; i++)
            half[i] = (float)(loop[2 * i] / 2 + Around(loop, 2 * i - 1, 2 * i + 1, 2) / 2);
        return half;
    }

    public static float[] Double(float[] loop)
    {
        var full = new float[loop.Length * 2];
        for (var i = 0; i < loop.Length; i++)
            (full[2 * i], full[2 * i + 1]) = (loop[i], (float)Around(loop, i, i + 1, 1));
        return full;
    }

    /// <summary>What two samples and their neighbours further out say of the place between them.</summary>
    static double Around(float[] loop, int before, int after, int step)
    {
        double sum = 0;
        for (var i = 0; i < weights.Length; i++)
            sum += weights[i] * (loop[(before - i * step + loop.Length) % loop.Length] + loop[(after + i * step) % loop.Length]);
        return sum;
    }

    /// <summary>The ideal filter, faded out towards its ends.</summary>
    static double Weight(int distance) =>
        Math.Sin(Math.PI * distance / 2) / (Math.PI * distance / 2) * (0.42 + 0.5 * Math.Cos(Math.PI * distance / Reach) + 0.08 * Math.Cos(2 * Math.PI * distance / Reach));
}
