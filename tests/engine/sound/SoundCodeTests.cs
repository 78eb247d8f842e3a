using Engine;

namespace Tests;

public sealed class SoundCodeTests
{
    /// <summary>Also the loudest noise, strokes out of silence, and what lies beyond the ends.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3 * SoundCode.Block, true)]
    [InlineData(3 * SoundCode.Block + 5, false)]
    [InlineData(50 * SoundCode.Block + 5, true)]
    public void What_is_lost_lies_far_below_what_sounds(int frames, bool loops)
    {
        var random = new Random(1);
        float[][] channels = [new float[frames], new float[frames]];
        for (var i = 0; i < frames; i++)
            (channels[0][i], channels[1][i]) = ((float)Math.Sin(i / 9.0) * (i / 5000 % 2), (float)(random.NextDouble() * 2 - 1) * (i / 700 % 2));
        var code = SoundCode.Write(channels[0], channels[1], loops);
        Assert.Equal(frames, SoundCode.ReadHeader(code));

        var (reader, sound, lost) = (new SoundReader(code), 0.0, 0.0);
        for (var block = 0; block * SoundCode.Block < frames; block++)
        {
            reader.Read(block);
            for (var i = -1; i < SoundCode.Block + 2; i++)
            {
                var at = block * SoundCode.Block + i;
                if (loops) at = (at + frames) % frames;
                foreach (var (heard, played) in ((float[], float[])[])[(reader.Left, channels[0]), (reader.Right, channels[1])])
                {
                    var expected = at >= 0 && at < frames ? played[at] : 0;
                    sound += expected * expected;
                    lost += Math.Pow(heard[SoundCode.Block + i] - expected, 2);
                }
            }
        }
        Assert.InRange(lost / Math.Max(sound, .01), 0, .02);
    }

    [Fact]
    public void Every_block_sounds_the_same_wherever_the_reading_began()
    {
        float[] noise = [.. Enumerable.Range(0, 100 * SoundCode.Block).Select(static i => (float)Math.Sin(i * i / 1e6))];
        var code = SoundCode.Write(noise, noise, loops: true);
        var (straight, leaping) = (new SoundReader(code), new SoundReader(code));
        for (var block = 0; block < 100; block++)
        {
            straight.Read(block);
            if (block % 7 != 0) continue;
            leaping.Read(block);
            Assert.Equal(straight.Left.AsSpan(SoundCode.Block / 2, 2 * SoundCode.Block),
                leaping.Left.AsSpan(SoundCode.Block / 2, 2 * SoundCode.Block));
        }
    }

    /// <summary>The loudspeaker's thread would end the program with it.</summary>
    [Fact]
    public void A_length_below_zero_is_refused()
    {
        var code = SoundCode.Write(new float[100], new float[100], loops: false);
        code[7] = 0x80;
        Assert.Throws<InvalidDataException>(() => SoundCode.ReadHeader(code));
    }

    /// <summary>Nobody knows what it says, but it must not get in the way of all other sounds.</summary>
    [Fact]
    public void A_damaged_sound_stays_finite()
    {
        float[] tone = [.. Enumerable.Range(0, 40 * SoundCode.Block).Select(static i => (float)Math.Sin(i / 10.0))];
        var (code, random) = (SoundCode.Write(tone, tone, loops: false), new Random(1));
        for (var i = code.Length / 10; i < code.Length; i++) code[i] = (byte)random.Next();
        var reader = new SoundReader(code);
        for (var block = 0; block < 40; block++)
        {
            reader.Read(block);
            Assert.All(reader.Left, static sample => Assert.True(float.IsFinite(sample)));
        }
    }
}
