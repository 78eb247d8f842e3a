/// <summary>One kind of gift with its count. Several pop up one after another.</summary>
public sealed class LevelUpRewardIcon : Component
{
    const string GIFT_APPEAR_ANIM_NAME = "RewardAppear";
    const float SHOW_ICON_DELAY = .2f, AppearSeconds = .45f;

    [Bind] readonly SceneObject picture = null!;
    [Bind] readonly ClipPlayer anim = null!;
    [Bind] readonly Label counterText = null!;

    int count;

    public Present AsPresent(ItemType type) => new(type, count, picture, Object);

    /// <summary>Returns when the next icon comes. What is not in the gift is not shown and takes no time.</summary>
    public float ShowGift(int count, float oldDelay)
    {
        this.count = count;
        Object.IsOn = count != 0;
        if (count == 0) return oldDelay;
        counterText.Text = $"x{count}";
        anim.Sample(GIFT_APPEAR_ANIM_NAME, 0);
        Run(Show(oldDelay));
        return oldDelay + SHOW_ICON_DELAY;
    }

    protected override void OnCreated() =>
        anim.Add(new(GIFT_APPEAR_ANIM_NAME, AppearSeconds, static icon => time => icon.Scale = new(Ease.OutBack(time / AppearSeconds))));

    IEnumerator<Wait> Show(float delay)
    {
        yield return Wait.RealSeconds(delay);
        App.Media.Sfx.PlaySound(App.Media.Config.UISounds.PrelevelGift);
        anim.Play(GIFT_APPEAR_ANIM_NAME);
    }
}
