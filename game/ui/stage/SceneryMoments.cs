namespace Core.UI;

/// <summary>The moments that a scene is living through, and what they do to it now.</summary>
sealed class SceneryMoments
{
    /// <summary>Seconds in which fireflies come to light, and for which petals fly after a word of praise.</summary>
    const float Dawn = 1.5f, Flight = 5;

    /// <summary>Seconds in which the lamps of a whole window light up from left to right, and a single one.</summary>
    const float LampsSeconds = 1.4f, LampSeconds = .3f;

    /// <summary>Lit lamps breathe: by so much, so slowly.</summary>
    const float Breath = .3f, BreathSeconds = 2.2f;

    const float DanceBegin = .5f;

    static readonly LevelMoment[] every = Enum.GetValues<LevelMoment>();

    readonly double?[] begun = new double?[every.Length];

    static IReadOnlyDictionary<LevelMoment, SceneryMoment> All => Host.One<SceneryTable>().Moments;

    /// <summary>Something happened that may make lamps glow.</summary>
    public bool HasLight => begun[(int)LevelMoment.Few] != null || begun[(int)LevelMoment.Win] != null;

    /// <summary>Praise can come again and again; everything else happens once.</summary>
    public void Begin(LevelMoment moment, double now)
    {
        if (moment == LevelMoment.Cascade || begun[(int)moment] == null) begun[(int)moment] = now;
    }

    /// <summary>How much is seen of something that exists only in these moments.</summary>
    public float Presence(LevelMoment[]? moments, double now)
    {
        if (moments == null) return 1;
        var most = 0f;
        foreach (var moment in moments)
        {
            if (Since(moment, now) is not { } since) continue;
            var seen = (float)Math.Min(1, since / Dawn);
            if (moment == LevelMoment.Cascade) seen = Math.Min(seen, (float)(Flight + Dawn - since) / Dawn);
            most = Math.Max(most, seen);
        }
        return most;
    }

    /// <summary>How many times as wide as usual everything sways.</summary>
    public float Gust(double now)
    {
        var gust = 1f;
        foreach (var moment in every)
            if (Since(moment, now) is { } since) gust = Math.Max(gust, 1 + All[moment].Gust(since));
        return gust;
    }

    /// <summary>How high an animal is in the air, as a share of its hop.</summary>
    public float Hop(double now, float seconds)
    {
        foreach (var moment in every)
            if (Since(moment, now) is { } since && since < All[moment].Hops * seconds) return MathF.Abs(MathF.Sin(MathF.PI * (float)since / seconds));
        return 0;
    }

    /// <summary>How strongly a lamp glows.</summary>
    /// <param name="x">Its place in the window, from 0 at the left to 1.</param>
    public float Glow(double now, float x)
    {
        var glow = 0f;
        if (Since(LevelMoment.Few, now) is { } few) glow = All[LevelMoment.Few].Glow * (float)Math.Min(1, few / Dawn);
        if (Since(LevelMoment.Win, now) is { } win)
            glow = Math.Max(glow, All[LevelMoment.Win].Glow * Math.Clamp(((float)win - x * LampsSeconds) / LampSeconds, 0, 1));
        return glow * (1 - Breath + Breath * (float)Math.Sin(Math.Tau * now / BreathSeconds));
    }

    /// <summary>Where something flying is at a time: on its way, or dancing around where a win met it.</summary>
    public (Vector2 Moved, float Width, float Alpha) Fly(SceneryPut put, double time)
    {
        if (!put.Flies || Since(LevelMoment.Win, time) is not { } since || put.Moments != null) return put.Fly(time);
        var (win, start) = (All[LevelMoment.Win], put.Fly(time - since));
        const float moment = .05f;
        var (now, next) = (win.Dance(since), win.Dance(since + moment));
        return (start.Moved + now * (float)Math.Min(1, since / DanceBegin), SceneryPut.Facing((next.X - now.X) / moment), 1);
    }

    double? Since(LevelMoment moment, double now) => begun[(int)moment] is { } begin && now >= begin ? now - begin : null;
}
