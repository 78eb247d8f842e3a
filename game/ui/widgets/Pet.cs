namespace Core.UI;

/// <summary>Bizzle as he stands in a dialog: he comes in, waits, and on request flies to a piece and punches it.</summary>
public sealed class Pet : Component
{
    const string Idle = "acting/bizzle/idle", Punching = "acting/bizzle/punch", Hit = "hit";
    const float Size = 1.2f, StartBelow = -200, LastSeconds = .25f, FadeSeconds = .25f;

    [Bind] readonly AnimationPlayer animation = null!;
    [Bind] readonly PetAnimationMover petMover = null!;

    SceneObject? canvas;
    Action? punchAction;
    bool isDestroying;

    public void Show(Vector2 inPos)
    {
        if (isDestroying) return;
        MoveToOtherCanvas();
        var area = Object.Lay();
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        Object.Scale = new(Size);
        area.AnchoredPosition = new(0, StartBelow);
        Object.IsOn = true;
        area.MoveAnchoredTo(inPos, 1).Eased(Ease.OutBack).InRealTime();
        PlayIdle();
    }

    /// <summary>He may still end his punch, and then is gone for good.</summary>
    public void Hide()
    {
        if (isDestroying) return;
        isDestroying = true;
        var whole = canvas ?? Object;
        if (Object.IsActive) animation.FadeTo(0, FadeSeconds).After(LastSeconds).InRealTime().Then(whole.Destroy);
        else whole.Destroy();
    }

    public void PlayIdle() => animation.Play(Host.One<Content>().Animation(Idle), loops: true);

    public void PlayPetAnimation(string clipName, Action callback) => animation.Play(Host.One<Content>().Animation(clipName), done: callback);

    /// <summary>
    /// He draws back his arm as he flies, and hits as soon as he is there. The callback hears of the hit exactly once, at the latest when the punch
    /// is over.
    /// </summary>
    public void Punch(Point pointToMove, Action onPunched)
    {
        punchAction = onPunched;
        petMover.Object.IsOn = true;
        // Where he still comes in, he goes from there.
        Object.Host.Tweens.KillOf(Object);
        petMover.MoveTo(Location.Current!.Grid[pointToMove]!.Object.WorldPosition);
        PlayPetAnimation(Punching, () =>
        {
            OnAnimationPunch();
            PlayIdle();
        });
    }

    public void OnAnimationPunch()
    {
        var hit = punchAction;
        punchAction = null;
        hit?.Invoke();
    }

    /// <summary>Takes the pet out of its dialog, so that it stands above it.</summary>
    public void MoveToOtherCanvas()
    {
        if (canvas != null || Object.FindAbove<Canvas>() == null) return;
        canvas = new SceneObject("CanvasForPet", BaseManager.UiTransform);
        canvas.Lay().Fill();
        canvas.Add<Canvas>().Layer = Layers.Effects;
        Object.Reparent(canvas, keepWorld: true);
    }

    protected override void OnCreated() => animation.Marked += mark =>
    {
        if (mark == Hit) OnAnimationPunch();
    };

    protected override void OnDestroyed() => canvas?.Destroy();
}
