using SkiaSharp;

namespace Engine;

/// <summary>A Lottie file. It has no time of its own: each player of it says which moment to draw, so one file serves many.</summary>
public sealed class AnimationFile
{
    /// <summary>At its very end an animation shows nothing.</summary>
    const float BeforeEnd = .01f;

    readonly Deferred<AnimationInfo> info;
    readonly Func<int, Deferred<IAnimation>> load;
    readonly Dictionary<int, Deferred<IAnimation>> drawings = [];

    internal AnimationFile(string name, string? path, AnimationLoader loader, Action<Exception> report)
    {
        Name = name;
        IsMissing = path == null;
        info = new(() => path == null ? AnimationInfo.None : AnimationInfo.Read(path), exception => Fail(exception, AnimationInfo.None));
        load = colour => new(() => path == null ? AnimationLoader.Nothing : loader.Load(path, colour),
            exception => Fail(exception, AnimationLoader.Nothing));

        T Fail<T>(Exception exception, T substitute)
        {
            report(exception);
            return substitute;
        }
    }

    /// <summary>Its path below the folder of animations, such as "acting/quorra/wave".</summary>
    public string Name { get; }

    public bool IsMissing { get; }

    /// <summary>The canvas, in units.</summary>
    public float Width => info.Value.Width;
    public float Height => info.Value.Height;

    /// <summary>0 when the file is missing or damaged.</summary>
    public float Seconds => info.Value.Frames / FrameRate;
    public float FrameRate => info.Value.FrameRate;

    /// <summary>The moments that have a name, in the order of the file.</summary>
    public IReadOnlyList<AnimationMark> Marks => info.Value.Marks;

    /// <summary>
    /// How the thing that it is played on moves along, one pose a frame. Where the poses end before the animation does, that thing is no longer seen.
    /// </summary>
    public IReadOnlyList<Pose> Poses => info.Value.Poses;

    /// <summary>Begins to read it on another thread, so that it is ready when it is played.</summary>
    public void Prepare(int colour = 0)
    {
        info.Prepare();
        Drawing(colour).Prepare();
    }

    /// <summary>Draws one moment; beyond the end that is the last frame. What was drawn once may be drawn on any thread.</summary>
    /// <param name="colour">The row of "animations/colours" that fills the places which the file leaves open.</param>
    public void Draw(SKCanvas canvas, SKRect place, float seconds, int colour = 0) =>
        Drawing(colour).Value.Draw(canvas, place, Math.Clamp(seconds * FrameRate, 0, Math.Max(0, info.Value.Frames - BeforeEnd)));

    /// <summary>The number under which the file is kept in this colour: one for all when it has none of its own.</summary>
    internal int Variety(int colour) => colour != 0 && info.Value.IsOpen ? colour : 0;

    Deferred<IAnimation> Drawing(int colour)
    {
        colour = Variety(colour);
        lock (drawings) return drawings.TryGetValue(colour, out var known) ? known : drawings[colour] = load(colour);
    }
}
