/// <summary>
/// A box before a level: who watches a scene finds a colour bomb in it, and starts with that. Where there is no such offer, Bizzle waits in its
/// place.
/// </summary>
public sealed class PreLevelRewardView : Component
{
    const float OpenSeconds = .35f;

    /// <summary>From the box to the button that begins the level.</summary>
    static readonly Vector2 toPlay = new(50, -400);

    [Bind] readonly SceneObject noRewardAnimation = null!, beforeRewardAnimation = null!, afterRewardAnimation = null!;
    [Bind] readonly ClipPlayer tipHandAnimation = null!;
    [Bind] readonly Button rewardButton = null!;

    /// <summary>The level that follows begins with the bomb.</summary>
    public bool RewardGranted { get; private set; }

    public void ShowRewardAnimations(bool enabled)
    {
        noRewardAnimation.IsOn = !enabled;
        beforeRewardAnimation.IsOn = rewardButton.Object.IsOn = enabled;
        if (enabled) PointAt(Vector2.Zero);
    }

    protected override void OnCreated()
    {
        TipHandMotions.AddTo(tipHandAnimation);
        rewardButton.Clicked += Ask;
    }

    void Ask()
    {
        rewardButton.Object.IsOn = tipHandAnimation.Object.IsOn = false;
        App.Controllers.Ads.ShowRewardedAd(
            Grant, () => Refuse(LocalizationFieldKey.not_got_booster_desc), () => Refuse(LocalizationFieldKey.cant_watch),
            () => ShowRewardAnimations(true));
    }

    void Grant()
    {
        RewardGranted = true;
        App.Media.Sfx.PlaySound(App.Media.Config.UISounds.PrelevelGift);
        beforeRewardAnimation.IsOn = false;
        (afterRewardAnimation.IsOn, afterRewardAnimation.Scale) = (true, new(.5f));
        afterRewardAnimation.ScaleTo(1, OpenSeconds).Eased(Ease.OutBack).InRealTime().Then(() => PointAt(toPlay));
        GameEconomy.LogStartBomb();
    }

    void Refuse(LocalizationFieldKey why)
    {
        ShowRewardAnimations(false);
        OkDialog.Tell(why);
    }

    /// <summary>The hand lies over whatever it taps.</summary>
    void PointAt(Vector2 place)
    {
        var (hand, dialog) = (tipHandAnimation.Object, Object.FindAbove<BaseView>()!.Canvas);
        var canvas = hand.GetOrAdd<Canvas>();
        (canvas.Layer, canvas.Order) = (dialog.Layer, dialog.Order + 1);
        (hand.Position, hand.IsOn) = (place, true);
        tipHandAnimation.Play($"{TipArrowType.double_tap}");
    }
}
