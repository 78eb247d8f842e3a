/// <summary>The character that comes with a booster: an act for each of its moments, of which one is seen at a time.</summary>
/// <param name="acts">In the order of <see cref="BoosterAct"/>. Where one is missing, the character goes on with what it does.</param>
sealed class BoosterCharacter(params AnimationPlayer?[] acts)
{
    const float RiseSeconds = .3f, SinkSeconds = .4f, Depth = 700;

    /// <summary>It comes up over the lower edge, and waits.</summary>
    /// <param name="onArrived">Called when it has begun to wait.</param>
    public void Enter(Action? onArrived = null)
    {
        if (Show(BoosterAct.In) is not { } act) return;
        act.Play(done: () =>
        {
            Play(BoosterAct.Idle, loops: true);
            onArrived?.Invoke();
        });
        Move(act, -Depth, 0, RiseSeconds, Ease.OutBack);
    }

    public void Play(BoosterAct moment, bool loops = false) => Show(moment)?.Play(loops);

    public void Leave()
    {
        if (Show(BoosterAct.Out) is not { } act) return;
        act.Play(loops: true);
        Move(act, 0, -Depth, SinkSeconds, Ease.InBack);
    }

    AnimationPlayer? Show(BoosterAct moment)
    {
        if (acts[(int)moment] is not { } act) return null;
        foreach (var other in acts) other?.Object.IsOn = other == act;
        return act;
    }

    static void Move(AnimationPlayer act, float from, float to, float seconds, Func<float, float> ease)
    {
        var area = act.Object.Lay();
        var rest = area.AnchoredPosition;
        area.AnchoredPosition = rest + new Vector2(0, from);
        area.MoveAnchoredTo(rest + new Vector2(0, to), seconds).Eased(ease).InRealTime();
    }
}
