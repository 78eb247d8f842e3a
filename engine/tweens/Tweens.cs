namespace Engine;

/// <summary>All tweens that play by themselves, in the order of starting.</summary>
public sealed class Tweens
{
    readonly Host host;
    readonly List<Tween> playing = [];

    internal Tweens(Host host) => this.host = host;

    /// <summary>Calls something after so many seconds, unless it is killed or what the method belongs to is destroyed before.</summary>
    public Tween Call(float seconds, Action action) => Add(new CallTween(action).After(seconds));

    /// <summary>Leads a number from one value to another.</summary>
    public Tween Number(float from, float to, float seconds, Action<float> show, object? target = null) =>
        Add(new NumberTween(target ?? show.Target as IMortal, seconds, from, to, show));

    public Tween Add(Tween tween)
    {
        playing.Add(tween);
        return tween;
    }

    /// <summary>Kills every tween with this id.</summary>
    public void Kill(object id, bool atEnd = false)
    {
        for (var i = 0; i < playing.Count; i++)
            if (playing[i] is { IsOver: false, IsAdopted: false, Id: { } own } tween && own.Equals(id)) tween.Kill(atEnd);
    }

    /// <summary>Kills every tween that changes this target.</summary>
    public void KillOf(object target, bool atEnd = false)
    {
        for (var i = 0; i < playing.Count; i++)
            if (playing[i] is { IsOver: false, IsAdopted: false } tween && tween.Concerns(target)) tween.Kill(atEnd);
    }

    internal void Step()
    {
        var (delta, count, kept) = (host.Clock.Delta, playing.Count, 0);
        for (var i = 0; i < count; i++)
        {
            var tween = playing[i];
            if (!tween.IsOver && !tween.IsAdopted && (tween.IsRealTime || delta > 0)) Advance(tween);
            if (tween.IsOver || tween.IsAdopted) continue;
            if (kept < i) playing[kept] = tween;
            kept++;
        }
        if (kept < count) playing.RemoveRange(kept, count - kept);
    }

    static void Advance(Tween tween)
    {
        try
        {
            tween.Advance(1.0 / Clock.StepsPerSecond);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            tween.Kill();
        }
    }
}
