namespace Core.UI;

/// <summary>
/// Keeps the player waiting for something outside the game. It goes when its owner closes it, when its condition holds, or by itself after a
/// while of real time.
/// </summary>
public sealed class GameBlockerDialog : BaseDialog
{
    /// <summary>Seconds before the player sees that there is something to wait for.</summary>
    const float Patience = .4f;

    [Bind] readonly SceneObject waitAnimation = null!, bizzle = null!;

    Routine? wait;

    public event Action? OnAutoClose;
    [Spare] public event Action? OnCloseConditionSuccess;

    /// <summary>Looked at in every step.</summary>
    public Func<bool>? closeCondition { get; set; }

    /// <summary>Counts for the next wait.</summary>
    public float CloseDelay { get; set; } = 25;

    public bool AutoClose
    {
        get;
        set
        {
            field = value;
            Restart();
        }
    } = true;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Below;

    protected override void OnCreated()
    {
        base.OnCreated();
        bizzle.Add<CircleMover>();
        Run(ShowWait());
    }

    public override void Close()
    {
        wait?.Stop();
        base.Close();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        Restart();
    }

    /// <summary>Who is asked something meanwhile isn't waiting.</summary>
    protected override void OnViewActive(bool active)
    {
        StopRoutines();
        waitAnimation.IsOn = false;
        if (!active) return;
        Restart();
        Run(ShowWait());
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsClosing || closeCondition?.Invoke() != true) return;
        OnCloseConditionSuccess.SafeInvoke();
        Close();
    }

    IEnumerator<Wait> ShowWait()
    {
        waitAnimation.IsOn = false;
        yield return Wait.RealSeconds(Patience);
        waitAnimation.IsOn = true;
    }

    void Restart()
    {
        wait?.Stop();
        if (AutoClose && Active) wait = Run(CloseLater());
    }

    IEnumerator<Wait> CloseLater()
    {
        yield return Wait.RealSeconds(CloseDelay);
        OnAutoClose.SafeInvoke();
        Close();
    }
}
