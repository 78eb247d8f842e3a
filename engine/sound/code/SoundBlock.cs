namespace Engine;

/// <summary>
/// A block of a sound as it stands in a file: for each band of neighbouring waves the size of a step, and of each wave how many steps it is
/// loud. What goes on sounding looks much like the block before, so that one tells how likely each bit is.
/// </summary>
sealed class SoundBlock
{
    const int Length = SoundCode.Block;

    /// <summary>The middle of left and right, and what they differ by.</summary>
    public const int Channels = 2;

    /// <summary>The number of the largest step.</summary>
    public const int Coarsest = 40;

    /// <summary>The first wave of each band, and the end of the last. The ear tells pitches apart by their shares, so bands grow wider.</summary>
    public static readonly int[] Bands = FindBands();

    /// <summary>A step's size by its number. Two numbers further it is twice as large; 0 stands for a band in which nothing sounds.</summary>
    public static readonly float[] StepSizes = [0, .. Enumerable.Range(1, Coarsest).Select(static number => MathF.Pow(2, (number - FullStep) / 2f))];

    /// <summary>The number of the step that is as large as the loudest sample.</summary>
    const int FullStep = 30;

    /// <summary>Kinds of neighbourhoods, by how loud the waves beside one are, and the loudest that makes a difference.</summary>
    const int Kinds = 14, LoudestKind = 255;

    /// <summary>Sizes of levels that have a chance of their own.</summary>
    const int Usual = 16;

    /// <summary>More bits than any level has.</summary>
    const int MostBits = 20;

    /// <summary>Bands beside one that has changed its step often change it as well.</summary>
    const int StepKinds = 3, ChangeBits = 10;

    static readonly byte[] kinds =
        [.. Enumerable.Range(0, LoudestKind + 1).Select(static loud => (byte)Math.Min(Kinds - 1, Math.Round(2 * Math.Log2(1 + loud))))];

    readonly Chance[] levelChances = new Chance[Channels * Kinds * Usual], stepChances = new Chance[StepKinds * ChangeBits];
    readonly int[][] loudBefore = [new int[Length + 2], new int[Length + 2]];
    readonly int[] stepsBefore = new int[Bands.Length - 1];

    /// <summary>The number of each band's step, the same for both channels.</summary>
    public int[] Steps { get; } = new int[Bands.Length - 1];

    /// <summary>By channel and wave.</summary>
    public int[][] Levels { get; } = [new int[Length], new int[Length]];

    /// <summary>The largest step up to a size.</summary>
    public static int FindStep(double size) => Math.Clamp((int)Math.Floor(FullStep + 2 * Math.Log2(size)), 1, Coarsest);

    /// <summary>Forgets all that was before.</summary>
    public void Reset()
    {
        // Guesses are enough: a few blocks later the chances have learned.
        for (var kind = 0; kind < Channels * Kinds; kind++)
        {
            var usual = .02 + .03 * Math.Pow(1.6, kind % Kinds);
            levelChances.AsSpan(kind * Usual, Usual).Fill(new(usual / (1 + usual)));
        }
        Array.Fill(stepChances, new(.3));
        foreach (var channel in loudBefore) Array.Clear(channel);
        Array.Clear(stepsBefore);
    }

    /// <summary>Writes the block, or reads the next one.</summary>
    public void Pass<T>(ref T bits) where T : struct, IBits
    {
        var changed = 0;
        for (var band = 0; band < Steps.Length; band++)
        {
            changed = PassChange(ref bits, Steps[band] - stepsBefore[band], Math.Min(Math.Abs(changed), StepKinds - 1));
            Steps[band] = stepsBefore[band] = Math.Clamp(stepsBefore[band] + changed, 0, Coarsest);
        }
        for (var channel = 0; channel < Channels; channel++) PassLevels(ref bits, channel);
    }

    static int[] FindBands()
    {
        const int Narrowest = 4, Share = 5;
        var bands = new List<int> { 0 };
        while (bands[^1] < Length) bands.Add(Math.Min(Length, bands[^1] + Math.Max(Narrowest, bands[^1] / Share)));
        return [.. bands];
    }

    void PassLevels<T>(ref T bits, int channel) where T : struct, IBits
    {
        var (levels, before, middle, last, secondLast) = (Levels[channel], loudBefore[channel], Levels[0], 0, 0);
        for (var band = 0; band < Steps.Length; band++)
        {
            var isSilent = Steps[band] == 0;
            for (var i = Bands[band]; i < Bands[band + 1]; i++)
            {
                var loud = 0;
                if (!isSilent)
                {
                    var near = 2 * last + secondLast + before[i] + 2 * before[i + 1] + before[i + 2];
                    // Where the middle is silent, the sides seldom differ.
                    if (channel > 0) near += Math.Abs(middle[i]);
                    levels[i] = PassLevel(ref bits, levels[i], channel * Kinds + kinds[Math.Min(near, LoudestKind)]);
                    loud = Math.Abs(levels[i]);
                }
                else levels[i] = 0;
                (last, secondLast) = (loud, last);
            }
        }
        for (var i = 0; i < Length; i++) before[i + 1] = Math.Abs(levels[i]);
    }

    int PassLevel<T>(ref T bits, int level, int kind) where T : struct, IBits
    {
        var chances = levelChances.AsSpan(kind * Usual, Usual);
        var (size, passed) = (Math.Abs(level), 0);
        while (passed < chances.Length && bits.Pass(passed < size, ref chances[passed])) passed++;
        if (passed == 0) return 0;
        if (passed == chances.Length) passed += PassNumber(ref bits, size - passed);
        return PassEven(ref bits, level < 0) ? -passed : passed;
    }

    int PassChange<T>(ref T bits, int change, int kind) where T : struct, IBits
    {
        var chances = stepChances.AsSpan(kind * ChangeBits, ChangeBits);
        if (!bits.Pass(change != 0, ref chances[0])) return 0;
        var isDown = bits.Pass(change < 0, ref chances[1]);
        var (size, passed) = (Math.Abs(change), 1);
        while (passed < Coarsest && bits.Pass(passed < size, ref chances[Math.Min(passed + 1, ChangeBits - 1)])) passed++;
        return isDown ? -passed : passed;
    }

    /// <summary>How many bits the number has, and then each but the first.</summary>
    static int PassNumber<T>(ref T bits, int number) where T : struct, IBits
    {
        var (count, passed) = (0, 1);
        while (count < MostBits && PassEven(ref bits, number + 1 >> count + 1 > 0)) count++;
        while (count-- > 0) passed = 2 * passed + (PassEven(ref bits, (number + 1 >> count & 1) > 0) ? 1 : 0);
        return passed - 1;
    }

    /// <summary>A bit of which nothing is known.</summary>
    static bool PassEven<T>(ref T bits, bool bit) where T : struct, IBits
    {
        var even = new Chance(.5);
        return bits.Pass(bit, ref even);
    }
}
