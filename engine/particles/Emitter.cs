using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Sends out particles: from anywhere in the object's area, or from around its origin. A play reports its end once, when its last particle
/// is gone; one that is stopped reports nothing.
/// </summary>
public sealed class Emitter : Drawable
{
    readonly int seed = Host.Current.Random.Next();
    Particle[] particles = [];
    Action? done;
    float time, owed;
    bool isOver;

    /// <summary>The look of a particle; without one it is a soft dot of light.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Each particle takes one of these by lot, or else the emitter's own colour at its birth.</summary>
    public IReadOnlyList<SKColor> Colours { get; set; } = [];

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    /// <summary>Particles at once, when a play or a lap begins.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds for which it sends out particles.</summary>
    public float Duration { get; set; } = 1;

    public bool Loops { get; set; }

    /// <summary>Seconds that a particle lives.</summary>
    public Between Life { get; set; } = 1;

    /// <summary>The width of a particle at its birth.</summary>
    public Between Size { get; set; } = 20;

    /// <summary>Units a second.</summary>
    public Between Speed { get; set; }

    /// <summary>Where they fly, in degrees counter-clockwise from the object's right.</summary>
    public Between Direction { get; set; } = (0, 360);

    public Between Angle { get; set; }

    /// <summary>Degrees a second by which particles turn.</summary>
    public Between Spin { get; set; }

    /// <summary>How far from the origin particles are born, where the object has no area.</summary>
    public float Radius { get; set; }

    /// <summary>What pulls at the particles, in units a second, each second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>The share of its speed that a particle loses in a second, at first.</summary>
    public float Drag { get; set; }

    /// <summary>Size and transparency at the end of life, as shares of those at birth.</summary>
    public float SizeAtEnd { get; set; }
    public float AlphaAtEnd { get; set; } = 1;

    public bool IsAdditive { get; set; }

    /// <summary>Particles stay where they were born while the object moves on.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Goes on while the game is paused.</summary>
    public bool IsRealTime { get; set; }

    public bool IsPaused { get; private set; }

    /// <summary>Still sending out particles.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Particles that are seen now.</summary>
    public int Count { get; private set; }

    /// <summary>Many emitters wait in reserve and never send out a thing, so this is made when it is needed.</summary>
    Random Random => field ??= new(seed);

    /// <summary>Begins to send out particles, or goes on after a pause.</summary>
    public void Play(Action? done = null)
    {
        if (IsPaused)
        {
            IsPaused = false;
            return;
        }
        this.done = done;
        time = 0;
        owed = Burst;
        IsPlaying = true;
        isOver = false;
    }

    public void Pause() => IsPaused = true;

    /// <summary>Sends out no more; what flies already lives on.</summary>
    public void Stop() => (done, IsPlaying, IsPaused, isOver) = (null, false, false, true);

    /// <summary>Removes all particles at once.</summary>
    public void Clear() => Count = 0;

    /// <summary>Does the same with this emitter and all below its object, such as <c>emitter.WithChildren(one => one.Pause())</c>.</summary>
    public void WithChildren(Action<Emitter> action)
    {
        foreach (var emitter in Object.AllBelow<Emitter>(inactive: true)) action(emitter);
    }

    protected internal override bool IsOrnament => true;

    /// <summary>The particles have their colours already.</summary>
    protected internal override SKColor Tint => SKColors.White;

    protected internal override void OnDisabled()
    {
        Clear();
        if (!Loops) Stop();
    }

    protected internal override void OnLateUpdate()
    {
        if (IsPaused || (!IsRealTime && Object.Host.Clock.Delta == 0)) return;
        if (Count > 0) Move();
        if (IsPlaying) Emit();
        else if (Count == 0 && !isOver) End();
    }

    protected internal override void Draw(Brush brush)
    {
        if (Count == 0) return;
        brush.IsAdditive = IsAdditive;
        var (sparks, home) = (Host.One<Sparks>(), StaysBehind ? brush.World : brush.Home);
        var scale = MathF.Sqrt(MathF.Abs(home.GetDeterminant()));
        var (solid, drawn) = (brush.Paint.Color.Alpha, -1);
        brush.TellPixels(Reach(home, scale), (int)Object.Host.Clock.Steps);
        var canvas = brush.Pixels();
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var age = particle.Age / particle.Life;
            var pixels = particle.Size * scale * (1 + (SizeAtEnd - 1) * age);
            var alpha = (int)(solid * (1 + (AlphaAtEnd - 1) * age));
            if (pixels < 1 || alpha <= 0) continue;
            if (alpha != drawn) brush.Paint.Color = SKColors.White.WithAlpha((byte)alpha);
            drawn = alpha;
            var image = sparks.Image(Picture, particle.Colour, pixels);
            var place = Vector2.Transform(particle.Position, home);
            if (particle.Angle != 0 || particle.Spin != 0) DrawTurned(canvas, image, place, particle.Angle, brush.Paint);
            else
                canvas.DrawImage(image, MathF.Round(place.X - image.Width / 2f), MathF.Round(place.Y - image.Height / 2f), SKSamplingOptions.Default,
                    brush.Paint);
        }
    }

    /// <summary>The pixels around all particles.</summary>
    SKRect Reach(Matrix3x2 home, float scale)
    {
        var (min, max, size) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), 0f);
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var place = Vector2.Transform(particle.Position, home);
            (min, max, size) = (Vector2.Min(min, place), Vector2.Max(max, place), Math.Max(size, particle.Size));
        }
        size *= scale * Math.Max(1, SizeAtEnd) * MathF.Sqrt(2);
        return new(min.X - size, min.Y - size, max.X + size, max.Y + size);
    }

    static void DrawTurned(SKCanvas canvas, SKImage image, Vector2 place, float degrees, SKPaint paint)
    {
        canvas.SetMatrix(SKMatrix.CreateRotationDegrees(-degrees).PostConcat(SKMatrix.CreateTranslation(place.X, place.Y)));
        canvas.DrawImage(image, -image.Width / 2f, -image.Height / 2f, new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.ResetMatrix();
    }

    void Move()
    {
        var (kept, brake) = (0, Math.Max(0, 1 - Drag * Clock.Step));
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += Clock.Step;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = particle.Velocity * brake + Gravity * Clock.Step;
            particle.Position += particle.Velocity * Clock.Step;
            particle.Angle += particle.Spin * Clock.Step;
            particles[kept++] = particle;
        }
        Count = kept;
    }

    void Emit()
    {
        for (owed += Rate * Clock.Step; owed >= 1; owed--) Bear();
        time += Clock.Step;
        if (time < Duration) return;
        if (Loops) (time, owed) = (0, owed + Burst);
        else IsPlaying = false;
    }

    void Bear()
    {
        if (Count == particles.Length) Array.Resize(ref particles, Math.Max(16, 2 * Count));
        var random = Random;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Direction.Draw(random)));
        var (place, velocity) = (Birthplace(), new Vector2(cos, sin) * Speed.Draw(random));
        if (StaysBehind) (place, velocity) = (Object.ToWorld(place), Vector2.TransformNormal(velocity, Object.WorldMatrix));
        particles[Count++] = new()
        {
            Position = place, Velocity = velocity, Life = Math.Max(Clock.Step, Life.Draw(random)), Size = Size.Draw(random),
            Angle = Angle.Draw(random), Spin = Spin.Draw(random), Colour = Colours.Count > 0 ? Colours[random.Next(Colours.Count)] : Colour,
        };
    }

    Vector2 Birthplace()
    {
        var lot = new Vector2(Random.NextSingle(), Random.NextSingle());
        if (Object.Area is { } area) return area.Min + lot * area.Size;
        var (sin, cos) = MathF.SinCos(lot.X * MathF.Tau);
        return new Vector2(cos, sin) * Radius * MathF.Sqrt(lot.Y);
    }

    void End()
    {
        isOver = true;
        var report = done;
        done = null;
        Object.Host.Tell(report);
    }
}
