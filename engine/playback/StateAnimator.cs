namespace Engine;

/// <summary>
/// Shows an object in one of several states, each with a clip, and goes from one to the next by triggers, flags and numbers that code sets.
/// </summary>
public sealed class StateAnimator : Component
{
    readonly record struct Way(string From, string To, Func<StateAnimator, bool> Condition);

    /// <summary>Ways from here may be taken in every state.</summary>
    public const string Any = "";

    readonly Dictionary<string, string?> states = [];
    readonly List<Way> ways = [];
    readonly HashSet<string> triggers = [], flags = [];
    readonly Dictionary<string, int> numbers = [];
    bool hasPlayed;

    /// <summary>The name of the present state.</summary>
    public string Current { get; private set; } = "";

    /// <summary>The clip of the present state has come to its end.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>The first state that is added is the one to begin with.</summary>
    public StateAnimator Add(string state, string? clip = null)
    {
        states[state] = clip;
        if (Current == "") Current = state;
        return this;
    }

    /// <summary>Leads from one state to another as soon as the condition holds; of several the one added first is taken.</summary>
    public StateAnimator Lead(string from, string to, Func<StateAnimator, bool> condition)
    {
        ways.Add(new(from, to, condition));
        return this;
    }

    /// <summary>Leads on when the clip has ended.</summary>
    public StateAnimator Lead(string from, string to) => Lead(from, to, static animator => animator.HasEnded);

    /// <summary>Leads on once after the trigger was pulled; until then it stays pulled.</summary>
    public StateAnimator LeadOn(string trigger, string from, string to) => Lead(from, to, animator => animator.triggers.Remove(trigger));

    public void Pull(string trigger) => triggers.Add(trigger);

    public bool Flag(string name) => flags.Contains(name);

    public void Set(string flag, bool value)
    {
        if (value) flags.Add(flag);
        else flags.Remove(flag);
    }

    public int Number(string name) => numbers.GetValueOrDefault(name);

    public void Set(string number, int value) => numbers[number] = value;

    /// <summary>
    /// Goes to a state at once, from its beginning. The end of its clip is reported exactly once, in a later step, unless the state is left before.
    /// </summary>
    public void Play(string state, Action? done = null)
    {
        if (!states.TryGetValue(state, out var clip)) Log.Warning($"{Object} has no state {state}.");
        (Current, HasEnded, hasPlayed) = (state, false, true);
        Object.GetOrAdd<ClipPlayer>().Play(clip ?? ClipPlayer.NoClip, () =>
        {
            HasEnded = true;
            if (done != null && !done.IsOrphan()) done();
        });
    }

    protected internal override void OnStart()
    {
        if (!hasPlayed && Current != "") Play(Current);
    }

    protected internal override void OnUpdate()
    {
        foreach (var way in ways)
        {
            if ((way.From != Any && way.From != Current) || !way.Condition(this)) continue;
            Play(way.To);
            return;
        }
    }
}
