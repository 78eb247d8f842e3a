using Engine;

namespace Tests;

public sealed class SoundCodeTests
{
    const int LargestError = 4;

    /// <summary>Also the loudest noise, which no forecast foresees, and what lies beyond the ends.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(3 * SoundCode.Block, true)]
    [InlineData(3 * SoundCode.Block + 5, false)]
    [InlineData(3 * SoundCode.Block + 5, true)]
    public void Every_sample_comes_back_almost_as_it_was(int frames, bool loops)
    {
        var random = new Random(1);
        var samples = new short[2 * frames];
        for (var i = 0; i < samples.Length; i++) samples[i] = (short)(i < frames ? 9000 * Math.Sin(i / 50f) : random.Next(short.MinValue, short.MaxValue + 1));
        var code = SoundCode.Write(samples, SoundClip.Rate, loops);
        Assert.Equal((SoundClip.Rate, frames), SoundCode.ReadHeader(code));

        var window = new short[2 * SoundCode.Window];
        for (var block = 0; block * SoundCode.Block < frames; block++)
        {
            SoundCode.Read(code, block, window);
            for (var i = 0; i < window.Length; i++)
            {
                var at = 2 * (block * SoundCode.Block - 1) + i;
                var expected = loops ? samples[(at + samples.Length) % samples.Length] : at >= 0 && at < samples.Length ? samples[at] : 0;
                Assert.InRange(window[i] - expected, -2 * LargestError, LargestError);
            }
        }
    }

    /// <summary>The loudspeaker's thread would end the program with them.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(11)]
    public void A_rate_or_a_length_below_zero_is_refused(int damaged)
    {
        var code = SoundCode.Write(new short[200], SoundClip.Rate, loops: false);
        code[damaged] = 0x80;
        Assert.Throws<InvalidDataException>(() => SoundCode.ReadHeader(code));
    }
}
