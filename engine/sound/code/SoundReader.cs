namespace Engine;

/// <summary>Turns a sound's code into samples, block by block. The next block comes quickly; one elsewhere takes up to ten times as long.</summary>
public sealed class SoundReader(byte[] code)
{
    /// <summary>
    /// Blocks that fade into each other: the one that was asked for, between its neighbours. Of those only the near halves are whole.
    /// </summary>
    const int Window = 3;

    readonly Waves waves = new();
    readonly SoundBlock block = new();
    BitReader bits;

    /// <summary>The block that comes next in the file, which begins with one before the start of the sound.</summary>
    int next = -1;

    /// <summary>The samples of the block that was read last begin at <see cref="SoundCode.Block"/>. As many lie before and behind them.</summary>
    public float[] Left { get; } = new float[Window * SoundCode.Block];

    public float[] Right { get; } = new float[Window * SoundCode.Block];

    public void Read(int wanted)
    {
        if (next != wanted + Window - 1)
        {
            for (next = wanted / SoundCode.Chapter * SoundCode.Chapter; next < wanted;) Pass();
            for (var i = 1; i < Window; i++) Add();
        }
        Add();
    }

    void Pass()
    {
        if (next % SoundCode.Chapter == 0)
        {
            bits = SoundCode.OpenChapter(code, next / SoundCode.Chapter);
            block.Reset();
        }
        block.Pass(ref bits);
        next++;
    }

    void Add()
    {
        Pass();
        foreach (var samples in (ReadOnlySpan<float[]>)[Left, Right]) samples.AsSpan(SoundCode.Block).CopyTo(samples);
        var left = Left.AsSpan(^SoundCode.Block..);
        var right = Right.AsSpan(^SoundCode.Block..);
        for (var band = 0; band < block.Steps.Length; band++)
        {
            var step = SoundBlock.StepSizes[block.Steps[band]] * SoundCode.Half;
            for (var i = SoundBlock.Bands[band]; i < SoundBlock.Bands[band + 1]; i++)
            {
                var (middle, side) = (block.Levels[0][i] * step, block.Levels[1][i] * step);
                (left[i], right[i]) = (middle + side, middle - side);
            }
        }
        waves.Change(left);
        waves.Change(right);
        Waves.Unfold(Left.AsSpan(SoundCode.Block));
        Waves.Unfold(Right.AsSpan(SoundCode.Block));
    }
}
