using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Plays animations in the object's area, or around the object's origin. Each play reports its end exactly once, never inside the call
/// that started it. A play that is stopped, replaced, or switched off with its object reports nothing; a looped one goes on when the
/// object is active again.
/// </summary>
public sealed class AnimationPlayer : Drawable
{
    /// <summary>The mark of the span that a looped play repeats; without one it repeats everything.</summary>
    const string LoopMark = "loop";

    /// <summary>All that the drawing depends on.</summary>
    readonly record struct Look(AnimationFile File, SKRect Place, float Moment, int Palette);

    readonly Playhead head;
    readonly Snapshot<Look> snapshot = new();
    bool loops;

    public AnimationPlayer() => head = new(TellMarks);

    /// <summary>Raised with the name of each marked moment that is played.</summary>
    public event Action<string>? Marked;

    public AnimationFile? Animation { get; set; }

    /// <summary>The row of colours for animations that leave theirs open.</summary>
    public int Palette { get; set; }

    /// <summary>Room on an object without an area; unless it is set, the animation's own size.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Plays on while the game is paused, as everything in dialogs must.</summary>
    public bool IsRealTime { get => head.IsRealTime; set => head.IsRealTime = value; }

    public bool IsPaused { get => head.IsPaused; set => head.IsPaused = value; }

    public bool IsPlaying => head.IsPlaying;

    /// <summary>Switches its object off after the end of a play.</summary>
    public bool HidesAtEnd { get; set; }

    /// <summary>Where nothing moves fast, fewer pictures than the window shows are enough; 0 draws each of them anew.</summary>
    public int PicturesPerSecond { get; set; }

    /// <summary>Seconds from the animation's start.</summary>
    public float Time { get => head.Time; set => head.Time = value; }

    /// <param name="from">The share of the animation to begin at.</param>
    public void Play(bool loops = false, Action? done = null, float from = 0)
    {
        this.loops = loops;
        var length = Animation?.Seconds ?? 0;
        var (start, end) = (0f, length);
        if (Animation != null)
            foreach (var mark in Animation.Marks)
                if (mark is { Name: LoopMark, Length: > 0 }) (start, end) = (mark.Start, mark.Start + mark.Length);
        head.Start(length, from * length, loops, start, end, () => End(done));
    }

    /// <summary>Shows its object for as long as one play takes.</summary>
    public void Flash()
    {
        (Object.IsOn, HidesAtEnd) = (true, true);
        Play();
    }

    public void Play(AnimationFile animation, bool loops = false, Action? done = null)
    {
        Animation = animation;
        Play(loops, done);
    }

    public void Stop() => head.Stop();

    public override Vector2 NaturalSize(float width = float.PositiveInfinity) => Animation is { } file ? new(file.Width, file.Height) : Vector2.Zero;

    protected internal override void OnLateUpdate() => head.Advance();

    protected internal override void OnDisabled()
    {
        if (!loops) Stop();
        snapshot.Forget();
    }

    protected internal override void Draw(Brush brush)
    {
        if (Animation is not { IsMissing: false } file) return;
        var room = Room(Size ?? NaturalSize());
        var scale = Math.Min(room.Width / file.Width, room.Height / file.Height);
        var (width, height) = (file.Width * scale, file.Height * scale);
        var place = SKRect.Create(room.MidX - width / 2, room.MidY - height / 2, width, height);
        var reach = SKRect.Inflate(place, width / 2, height / 2);
        if (!brush.Sees(reach)) return;
        var moment = PicturesPerSecond > 0 && IsPlaying ? (float)Clock.Beat(Time, PicturesPerSecond) : Time;
        snapshot.Draw(brush, reach, new(file, place, moment, Palette),
            static (canvas, look) => look.File.Draw(canvas, look.Place, look.Moment, look.Palette));
    }

    protected internal override void Rehearse(Brush brush) => Animation?.Prepare(Palette);

    void End(Action? done)
    {
        Object.Host.Tell(done);
        if (HidesAtEnd && !IsPlaying) Object.IsOn = false;
    }

    void TellMarks(float from, float to)
    {
        if (Marked == null || Animation is not { } file) return;
        foreach (var mark in file.Marks)
            if (mark.Start >= from && mark.Start < to) Marked?.Invoke(mark.Name);
    }
}
