using SkiaSharp;

/// <summary>Bizzle brings the moves that the player has bought to their counter.</summary>
public sealed class AddMovesAnimations : Component
{
    const string Flight = "flight", PreComplete = "PreComplete", Complete = "Complete";
    const float Hover = .25f, FlightSeconds = .6f, FadeSeconds = .5f, SmallAtEnd = .33f, Height = 260;

    /// <summary>Over all dialogs, so that the counter is seen while the offer still closes.</summary>
    const int OverDialogs = 31000;

    static readonly SKColor plusTextColor = new(252, 117, 35), plusTextFadeColor = plusTextColor.WithAlpha(0);

    [Bind] readonly AnimationPlayer startAddMovesAnimation =
        null!, staticAddMovesAnimation = null!, endAddMovesAnimation = null!, movesCountAnimation = null!;
    [Bind] readonly Label plusText = null!;
    [Bind] readonly ClipPlayer movesAnimateToGoal = null!;
    [Bind] readonly SceneObject movesAnimateToGoalStart = null!;
    [Bind("movesAnimateToGoal")] readonly AnimationEventListener animEventListener = null!;

    Action? onAnimationComplete;

    /// <summary>The counters, which the moves fly to.</summary>
    public Canvas scoreCanvas { get; set; } = null!;

    /// <summary>The callback is called when the moves have arrived.</summary>
    public void ShowAnimations(int moves, Action onAnimationComplete)
    {
        this.onAnimationComplete = onAnimationComplete;
        Object.IsOn = true;
        movesAnimateToGoal.Object.Position = movesAnimateToGoalStart.Position;
        movesAnimateToGoal.Object.Scale = Vector2.One;
        (plusText.Text, plusText.Colour) = ($"+{moves}", plusTextFadeColor);
        plusText.ColourTo(plusTextColor, FadeSeconds).InRealTime();
        (scoreCanvas.Enabled, scoreCanvas.Order) = (true, OverDialogs);
        animEventListener.Subscribe(PreComplete, OnPreComplete);
        animEventListener.Subscribe(Complete, OnComplete);
        Show(startAddMovesAnimation, OnStarted);
    }

    protected override void OnCreated() =>
        movesAnimateToGoal.Add(
            new(Flight, Hover + FlightSeconds, Fly, Marks: [(Hover + FlightSeconds - .1f, PreComplete), (Hover + FlightSeconds, Complete)]));

    static void Show(AnimationPlayer animation, Action? done = null)
    {
        animation.Object.IsOn = true;
        animation.HidesAtEnd = true;
        animation.Play(done: done);
    }

    void OnStarted()
    {
        staticAddMovesAnimation.Object.IsOn = true;
        staticAddMovesAnimation.Play(loops: true);
        movesAnimateToGoal.Play(Flight);
    }

    void OnPreComplete()
    {
        animEventListener.Unsubscribe(PreComplete, OnPreComplete);
        Show(movesCountAnimation);
    }

    void OnComplete()
    {
        animEventListener.Unsubscribe(Complete, OnComplete);
        staticAddMovesAnimation.Object.IsOn = false;
        plusText.Colour = plusTextFadeColor;
        onAnimationComplete?.Invoke();
        Show(endAddMovesAnimation, OnEnded);
    }

    void OnEnded()
    {
        scoreCanvas.Enabled = false;
        Object.IsOn = false;
    }

    /// <summary>Waits a moment, then goes in an arc to the counter and gets smaller on the way.</summary>
    Action<float> Fly(SceneObject thing)
    {
        var start = thing.Position;
        return time =>
        {
            var share = Ease.InOutSine(Math.Max(0, time - Hover) / FlightSeconds);
            var goal = thing.Parent!.ToLocal(scoreCanvas.Object.Lay().WorldMiddle);
            thing.Position = Vector2.Lerp(start, goal, share) + new Vector2(0, Height * Ease.Arc(share));
            thing.Scale = new(1 - (1 - SmallAtEnd) * share);
        };
    }
}
