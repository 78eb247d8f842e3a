using System.Buffers.Binary;
using System.Numerics;

namespace Engine;

/// <summary>
/// Tells of which waves blocks of samples are made, and makes them again. Neighbouring blocks fade into each other, so that what is lost in
/// one doesn't end with a click.
/// </summary>
sealed class Waves
{
    const int Length = SoundCode.Block, Half = Length / 2;

    /// <summary>On both sides of a border: what a sample gives to the one as far on the other side, and what it keeps.</summary>
    static readonly (float Give, float Keep)[] fades = Circle(Half, Half + .5, 4 * Length);

    /// <summary>The steps of a fast Fourier transform over half as many points: two samples are one of them.</summary>
    static readonly (float Cos, float Sin)[] slants = Circle(Half, .125, 2 * Length);

    /// <summary>For rows of each width, from that place on.</summary>
    static readonly float[] cosines = new float[Half], sines = new float[Half];

    readonly float[] real = new float[Half], imaginary = new float[Half];

    static Waves()
    {
        for (var width = 1; width < Half; width *= 2)
            foreach (var (i, (cos, sin)) in Circle(width, 0, 2 * width).Index()) (cosines[width + i], sines[width + i]) = (cos, sin);
    }

    /// <summary>Lays the ends of two blocks over each other, one block behind the other.</summary>
    public static void Fold(Span<float> blocks) => Fade(blocks, 1);

    public static void Unfold(Span<float> blocks) => Fade(blocks, -1);

    /// <summary>From samples to waves, and from waves to samples: the way is the same.</summary>
    public void Change(Span<float> block)
    {
        var shift = BitOperations.LeadingZeroCount((uint)Half) + 1;
        for (var i = 0; i < Half; i++)
        {
            var ((cos, sin), one, other) = (slants[i], block[2 * i], block[Length - 1 - 2 * i]);
            var place = Mirror((uint)i) >> shift;
            (real[place], imaginary[place]) = (one * cos + other * sin, other * cos - one * sin);
        }
        for (var width = 1; width < Half; width *= 2)
            for (var start = 0; start < Half; start += 2 * width)
                if (width < Vector<float>.Count) Join(start, width);
                else JoinMany(start, width);
        var scale = MathF.Sqrt(2f / Length);
        for (var i = 0; i < Half; i++)
        {
            var (cos, sin) = slants[i];
            (block[2 * i], block[Length - 1 - 2 * i]) = ((real[i] * cos + imaginary[i] * sin) * scale, (real[i] * sin - imaginary[i] * cos) * scale);
        }
    }

    /// <summary>Two rows of points, one behind the other, become one of twice the width.</summary>
    void Join(int low, int width)
    {
        for (var i = 0; i < width; i++, low++)
        {
            var (cos, sin, high) = (cosines[width + i], sines[width + i], low + width);
            var (x, y) = (real[high] * cos + imaginary[high] * sin, imaginary[high] * cos - real[high] * sin);
            (real[high], imaginary[high]) = (real[low] - x, imaginary[low] - y);
            (real[low], imaginary[low]) = (real[low] + x, imaginary[low] + y);
        }
    }

    /// <summary>The same for as many points at once as the processor takes.</summary>
    void JoinMany(int low, int width)
    {
        for (var i = 0; i < width; i += Vector<float>.Count, low += Vector<float>.Count)
        {
            var (cos, sin, high) = (new Vector<float>(cosines, width + i), new Vector<float>(sines, width + i), low + width);
            var (lowReal, lowImaginary, highReal, highImaginary) =
                (new Vector<float>(real, low), new Vector<float>(imaginary, low), new Vector<float>(real, high), new Vector<float>(imaginary, high));
            var (x, y) = (highReal * cos + highImaginary * sin, highImaginary * cos - highReal * sin);
            (lowReal - x).CopyTo(real, high);
            (lowImaginary - y).CopyTo(imaginary, high);
            (lowReal + x).CopyTo(real, low);
            (lowImaginary + y).CopyTo(imaginary, low);
        }
    }

    static void Fade(Span<float> blocks, int way)
    {
        for (var i = 0; i < fades.Length; i++)
        {
            var ((give, keep), before, behind) = (fades[i], blocks[Length - 1 - i], blocks[Length + i]);
            blocks[Length - 1 - i] = keep * before - way * give * behind;
            blocks[Length + i] = keep * behind + way * give * before;
        }
    }

    /// <summary>Points on a circle that takes so many steps, from the first on.</summary>
    static (float Cos, float Sin)[] Circle(int count, double first, int steps) =>
    [
        .. Enumerable.Range(0, count).Select(i => Math.SinCos(Math.Tau * (first + i) / steps))
            .Select(static point => ((float)point.Cos, (float)point.Sin)),
    ];

    /// <summary>The bits in the opposite order.</summary>
    static uint Mirror(uint number)
    {
        number = number >> 1 & 0x55555555 | (number & 0x55555555) << 1;
        number = number >> 2 & 0x33333333 | (number & 0x33333333) << 2;
        number = number >> 4 & 0x0F0F0F0F | (number & 0x0F0F0F0F) << 4;
        return BinaryPrimitives.ReverseEndianness(number);
    }
}
