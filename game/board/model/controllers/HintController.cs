namespace Loc.Controllers;

/// <summary>Shows a possible move when the player has done nothing for a while, and the move that a tutorial asks for.</summary>
public sealed class HintController : LocController
{
    public const float HintTimeOn = 2;
    public const float HintTimeOff = -1;

    readonly List<Action> completeActions = [];
    bool hintIsShowing, hintIsLocked, manualHintActive;

    static float HintTime => LevelFlow.Current.HintTime;

    public bool GetHintEnabled() => HintTime > 0;

    public void SetHintEnabled(bool value) => LevelFlow.Current.HintTime = value ? HintTimeOn : HintTimeOff;

    /// <summary>A tutorial keeps the usual hints away.</summary>
    public void SetHintIsLocked(bool value) => hintIsLocked = value;

    public void TryHint()
    {
        if (Loc.State != LocState.Play || !GetHintEnabled() || Loc.Core.FindHint() is not { } hint) return;
        HideHint();
        Run(ShowHint(hint, HintTime));
    }

    public void HideHint()
    {
        if (IsDestroyed) return;
        hintIsShowing = false;
        StopRoutines();
        for (var i = 0; i < completeActions.Count; i++) completeActions[i]();
        completeActions.Clear();
    }

    /// <summary>Shows the move of a tutorial until it is taken back or a move is made.</summary>
    public void ShowSpecHint(HintData hint)
    {
        HideHint();
        if (hint.HighlightPoints.Count == 0) return;
        manualHintActive = true;
        Run(ShowHint(hint, HintTime));
    }

    public void HideSpecHint()
    {
        manualHintActive = false;
        HideHint();
    }

    public override void OnCycleStart(bool success)
    {
        if (success) HideSpecHint();
    }

    public override void OnEndPlay() => HideHint();

    protected override void OnUpdate()
    {
        var isNeeded = HintNeeded();
        if (hintIsShowing && !isNeeded) HideHint();
        else if (!hintIsShowing && isNeeded) TryHint();
    }

    bool HintNeeded() =>
        manualHintActive || !hintIsLocked && Loc is { State: LocState.Play, View.TipDialog: null } && !Loc.Queue.IsQueueBusy() && GetHintEnabled();

    IEnumerator<Wait> ShowHint(HintData hint, float pause)
    {
        hintIsShowing = true;
        yield return Wait.Seconds(pause);
        completeActions.Add(Loc.View.ShowHint(hint));
    }
}
