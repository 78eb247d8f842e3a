namespace Engine;

/// <summary>
/// Plays clips on its object, one at a time. Each play reports its end exactly once, never inside the call that started it; a stopped or
/// replaced one reports nothing. A missing clip has length 0.
/// </summary>
public sealed class ClipPlayer : Component
{
    /// <summary>Playing this moves nothing and is over at once.</summary>
    public const string NoClip = "";

    readonly Dictionary<string, Action<float>> bound = new(StringComparer.OrdinalIgnoreCase);
    readonly Queue<(string Name, Action? Done)> queue = [];
    readonly List<Clip> own = [];
    readonly Playhead head;

    public ClipPlayer() => head = new(TellMarks) { IsRealTime = true };

    /// <summary>Raised with the name of each marked moment that is played.</summary>
    public event Action<string>? Marked;

    /// <summary>The clip that plays now or played last.</summary>
    public string? Current { get; private set; }

    /// <summary>The clip that plays by itself when the object starts.</summary>
    public string? First { get; set; }

    public bool IsPlaying => head.IsPlaying;

    /// <summary>Clips go on while the game is paused, unless this is switched off.</summary>
    public bool IsRealTime { get => head.IsRealTime; set => head.IsRealTime = value; }

    public float Speed { get => head.Speed; set => head.Speed = value; }

    public float Time { get => head.Time; set => head.Time = value; }

    /// <summary>Gives this object a clip of its own, which comes before one of the same name that all objects have.</summary>
    public void Add(Clip clip) => own.Insert(0, clip);

    public bool Has(string name) => Find(name) != null;

    public float Length(string name) => Find(name)?.Seconds ?? 0;

    /// <summary>Drops what was queued, and shows the clip's first pose at once.</summary>
    public void Play(string name, Action? done = null, float from = 0)
    {
        queue.Clear();
        Start(name, done, from);
    }

    /// <summary>Plays after all that is playing or queued; behind a looped clip it waits for ever.</summary>
    public void Queue(string name, Action? done = null)
    {
        if (IsPlaying || queue.Count > 0) queue.Enqueue((name, done));
        else Start(name, done, 0);
    }

    /// <summary>Stays as it is posed now.</summary>
    public void Stop()
    {
        queue.Clear();
        head.Stop();
    }

    /// <summary>Poses the object as at this time of a clip, without playing.</summary>
    public void Sample(string name, float seconds)
    {
        if (name == NoClip) return;
        if (Find(name) is not { } clip)
        {
            Object.Host.Clips.Miss(name);
            return;
        }
        if (!bound.TryGetValue(clip.Name, out var pose)) bound[clip.Name] = pose = clip.Bind(Object);
        pose(Math.Clamp(seconds, 0, clip.Seconds));
    }

    protected internal override void OnStart()
    {
        if (First != null && !IsPlaying) Play(First);
    }

    protected internal override void OnLateUpdate()
    {
        if (!head.IsPlaying) return;
        head.Advance();
        if (!head.IsPlaying && queue.TryDequeue(out var next)) Start(next.Name, next.Done, 0);
    }

    protected internal override void OnDisabled()
    {
        if (Current != null && Find(Current) is { Loops: false }) Stop();
    }

    Clip? Find(string name) => own.Find(clip => clip.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? Object.Host.Clips.Find(name);

    void Start(string name, Action? done, float from)
    {
        Current = name;
        var clip = Find(name);
        head.Start(clip?.Seconds ?? 0, from, clip is { Loops: true }, done);
        Sample(name, from);
    }

    void TellMarks(float from, float to)
    {
        var name = Current!;
        Sample(name, Time);
        if (Marked == null || Find(name) is not { } clip) return;
        foreach (var mark in clip.Marks)
            if (mark.Time >= from && mark.Time < to) Marked?.Invoke(mark.Name);
    }
}
