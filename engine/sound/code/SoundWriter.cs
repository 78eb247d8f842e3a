namespace Engine;

/// <summary>Finds out how coarsely each block of a sound can be written, so that nobody hears what is lost, and writes it.</summary>
/// <param name="channels">The middle and the sides, in whole blocks. They are worked on in place.</param>
sealed class SoundWriter(params float[][] channels)
{
    /// <summary>
    /// Decibels that what is lost lies below what sounds in its band; a little less for high pitches, of which the ear tells less apart.
    /// </summary>
    const double Below = 27, LessBelow = .35;

    /// <summary>
    /// So many decibels louder than in the block before may a band seem. A stroke hides what is lost in the moment after it, but not before,
    /// and the block in which it comes has both.
    /// </summary>
    const double Rise = 6;

    /// <summary>What nobody hears even alone, in decibels of the loudest sound, where the ear hears best.</summary>
    const double Quietest = -90;

    /// <summary>How much louder the highest pitches may get that hardly anybody hears.</summary>
    const double MostDeaf = 45;

    /// <summary>A little less than half: smaller levels take less room.</summary>
    const float Rounding = .4f;

    /// <summary>Of the last wave, in kilohertz.</summary>
    const double HighestPitch = 22.05;

    static readonly (double Distance, double Least)[] limits = [.. Enumerable.Range(0, SoundBlock.Bands.Length - 1).Select(FindLimits)];

    readonly Waves waves = new();
    readonly SoundBlock block = new();
    readonly double[] loudBefore = new double[limits.Length];

    /// <summary>The blocks as they stand in a file, in chapters that can be read by themselves.</summary>
    public IEnumerable<byte[]> Write()
    {
        var count = channels[0].Length / SoundCode.Block;
        foreach (var channel in channels)
        {
            for (var i = 0; i < count - 1; i++) Waves.Fold(channel.AsSpan(i * SoundCode.Block));
            for (var i = 0; i < count; i++) waves.Change(Part(channel, i));
        }
        for (var first = 0; first < count; first += SoundCode.Chapter)
        {
            var bits = new BitWriter();
            block.Reset();
            for (var i = first; i < Math.Min(count, first + SoundCode.Chapter); i++)
            {
                for (var band = 0; band < limits.Length; band++) Measure(i, band);
                block.Pass(ref bits);
            }
            yield return bits.End();
        }
    }

    static Span<float> Part(float[] channel, int block) => channel.AsSpan(block * SoundCode.Block, SoundCode.Block);

    /// <summary>Chooses a band's step, and counts its waves in it.</summary>
    void Measure(int number, int band)
    {
        var (start, width) = (SoundBlock.Bands[band], SoundBlock.Bands[band + 1] - SoundBlock.Bands[band]);
        var (distance, least) = limits[band];
        var power = 0.0;
        foreach (var channel in channels)
            foreach (var wave in Part(channel, number).Slice(start, width)) power += wave * wave;
        var loud = Math.Min(10 * Math.Log10(power / width + 1e-12), Math.Max(loudBefore[band], least + distance) + Rise);
        loudBefore[band] = loud;

        // Rounding to steps of this size loses as much as may be lost.
        var size = Math.Sqrt(12) * Math.Pow(10, Math.Max(loud - distance, least) / 20);
        var step = SoundBlock.FindStep(size);
        var (perStep, isHeard) = (1 / SoundBlock.StepSizes[step], false);
        for (var channel = 0; channel < channels.Length; channel++)
        {
            var levels = block.Levels[channel].AsSpan(start, width);
            var waves = Part(channels[channel], number).Slice(start, width);
            for (var i = 0; i < width; i++)
            {
                var wave = waves[i] * perStep;
                levels[i] = (int)(wave + (wave < 0 ? -Rounding : Rounding));
                isHeard |= levels[i] != 0;
            }
        }
        block.Steps[band] = isHeard ? step : 0;
    }

    /// <summary>How far below the band's sound, and how low at the least, what is lost must lie.</summary>
    static (double Distance, double Least) FindLimits(int band)
    {
        var kilohertz = (SoundBlock.Bands[band] + SoundBlock.Bands[band + 1]) / 2.0 * HighestPitch / SoundCode.Block;
        // Places along the ear's spiral, 24 in all; and the softest tones that can be heard, by measurements with many people.
        var place = 13 * Math.Atan(.76 * kilohertz) + 3.5 * Math.Atan(Math.Pow(kilohertz / 7.5, 2));
        var softest = 3.64 * Math.Pow(kilohertz, -.8) - 6.5 * Math.Exp(-.6 * Math.Pow(kilohertz - 3.3, 2)) + .001 * Math.Pow(kilohertz, 4);
        return (Below - LessBelow * place, Quietest + Math.Clamp(softest, 0, MostDeaf));
    }
}
