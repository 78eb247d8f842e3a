namespace Gameplay.GoldenPot;

/// <summary>The diamonds of a won level fly into the pot. It closes by itself, and always does.</summary>
public sealed class GoldenPotAnnounceDialog : DataContextDialog<GoldenPotGameEvent.PotChange>
{
    const float CountSeconds = 1, FillDelay = .5f, CloseDelay = 1, FadeSeconds = .5f, PotMouth = 150, PathHeight = 350;

    [Bind] readonly Sprite diamondImage = null!;
    [Bind] readonly Group fromCanvasGroup = null!;
    [Bind] readonly SceneObject toRect = null!;
    [Bind] readonly Label textNewDiamonds = null!, textReserveDiamonds = null!;
    [Bind] readonly ClipPlayer potAnimationStatic = null!, potAnimationOpen = null!, potAnimationFull = null!;

    protected override void OnCreated() => SoundsType = DialogSounds.None;

    protected override void OnInitialize()
    {
        ShowAdded(ContextData.AddedAmount);
        textReserveDiamonds.Text = $"{ContextData.BeforeChangeAmount}";
        potAnimationStatic.Object.Get<Sprite>()!.Name = GoldenPotDialogAnimations.Picture(ContextData.BeforeChangeAmount);
        Switch(potAnimationStatic, GoldenPotMotions.Breathe);
    }

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        App.Media.Sfx.PlaySound(App.Media.Config.UISounds.GoalAnnounceAppear);
        Object.Add(new ClickAnywhere(this));
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        ShowAnimations();
    }

    void ShowAnimations()
    {
        var (start, end) = (diamondImage.Object.WorldPosition, toRect.WorldPosition + new Vector2(0, PotMouth));
        var way = BezierUtils.GetBezierArc(start, end, PathHeight);
        DiamondsAddAnimation.Create(Object, diamondImage.Object, way, Fill, static (_, _) => App.Media.DiamondsSound.Play(Clock.Step));
    }

    /// <summary>The first diamond leaves, and the numbers follow.</summary>
    void Fill()
    {
        var tweens = Object.Host.Tweens;
        if (ContextData.AddedAmount > 0) tweens.Number(ContextData.AddedAmount, 0, CountSeconds, value => ShowAdded((int)value), this).InRealTime();
        ShowReserve(ContextData.BeforeChangeAmount);
        tweens.Number(ContextData.BeforeChangeAmount, ContextData.NowAmount, CountSeconds, value => ShowReserve((int)MathF.Round(value)), this)
            .After(FillDelay).InRealTime();
        Switch(potAnimationOpen, GoldenPotMotions.Gulp, Finish);
    }

    /// <summary>The pot rejoices once, when it has become full.</summary>
    void Finish()
    {
        if (ContextData.StateNow != GoldenPotGameEvent.PotState.FULL)
        {
            DelayedCalls.AddDelayedAction(Close, CloseDelay);
            return;
        }
        textReserveDiamonds.Text = LocalizationFieldKey.full_word.Translate();
        Switch(potAnimationFull, GoldenPotMotions.Rock, Close);
    }

    void Switch(ClipPlayer pot, string clip, Action? done = null)
    {
        foreach (var look in (ClipPlayer[])[potAnimationStatic, potAnimationOpen, potAnimationFull]) look.Object.IsOn = look == pot;
        pot.Play(clip, done);
    }

    /// <summary>The pot looks as full as the number says.</summary>
    void ShowReserve(int diamonds)
    {
        textReserveDiamonds.Text = $"{diamonds}";
        potAnimationOpen.Object.Get<Sprite>()!.Name = GoldenPotDialogAnimations.Picture(diamonds);
    }

    void ShowAdded(int diamonds)
    {
        textNewDiamonds.Text = diamonds > 0 ? $"+{diamonds}" : "";
        if (diamonds <= 0) fromCanvasGroup.FadeTo(0, FadeSeconds).InRealTime();
    }
}
