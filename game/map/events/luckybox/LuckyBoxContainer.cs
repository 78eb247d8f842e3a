using SkiaSharp;

/// <summary>One box with its prize.</summary>
public sealed class LuckyBoxContainer : Component
{
    const float GrowScale = 1.16f, GrowSeconds = .5f, Sink = .07f, DimmedAlpha = .6f, RaysWidth = 2.6f;

    [Bind] readonly Button button = null!;
    [Bind] readonly ClipPlayer animation = null!;
    [Bind] readonly SceneObject goRewardCoin = null!, goRewardCoinJackpot = null!, goRewardWand = null!, goRewardBomb = null!, goRewardMusic = null!;
    [Bind] readonly Label textCounter = null!, textCounterJackpot = null!;
    [Bind] readonly SceneObject particleSystemRenderer = null!;

    Emitter sparks = null!;

    /// <summary>Hears of a click. Without it the box can't be picked.</summary>
    public Action<LuckyBoxContainer>? OnClick { get; set; }

    /// <summary>The place on the shelf.</summary>
    public Vector2 StartPosition { get; private set; }

    /// <summary>The picture of what is in it.</summary>
    public SceneObject Prize { get; private set; } = null!;

    public void Init(LuckyBoxReward reward)
    {
        Prize = reward.boosterType switch
        {
            BoosterType.HummerBooster => goRewardWand,
            BoosterType.BombBooster => goRewardBomb,
            BoosterType.ColorBooster => goRewardMusic,
            _ => reward.IsJackpot ? goRewardCoinJackpot : goRewardCoin,
        };
        foreach (var picture in (SceneObject[])[goRewardCoin, goRewardCoinJackpot, goRewardWand, goRewardBomb, goRewardMusic])
            picture.IsOn = picture == Prize;
        (textCounter.Object.IsOn, textCounterJackpot.Object.IsOn) = (!reward.IsJackpot, reward.IsJackpot);
        textCounter.Text = textCounterJackpot.Text = $"{reward.Count}";
    }

    /// <summary>The prize has left, and its number with it.</summary>
    public void HidePrize() => Prize.IsOn = textCounter.Object.IsOn = textCounterJackpot.Object.IsOn = false;

    /// <summary>Shows the open box, from this share of its motion on.</summary>
    public void PlayIdlePreGame(float from = 0)
    {
        sparks.Play();
        animation.Play(LuckyBoxMotions.Open, from: from * animation.Length(LuckyBoxMotions.Open));
    }

    public void PlayCloseAnimation(Action onComplete)
    {
        sparks.Stop();
        animation.Play(LuckyBoxMotions.Close, onComplete);
    }

    /// <summary>Waits to be picked.</summary>
    public void PlayPreOpen(float from = 0) => animation.Play(LuckyBoxMotions.Ready, from: from * animation.Length(LuckyBoxMotions.Ready));

    /// <summary>Opens with a prize; the one that was picked does so with more ado.</summary>
    public void PlayOpen(bool win, LuckyBoxReward reward)
    {
        Init(reward);
        animation.Play(win ? LuckyBoxMotions.Win : LuckyBoxMotions.Reveal, () => PlayIdlePreGame());
        if (!win)
        {
            Object.GetOrAdd<Group>().FadeTo(DimmedAlpha, GrowSeconds).InRealTime();
            return;
        }
        Shine();
        Object.ScaleTo(Object.Scale * GrowScale, GrowSeconds).InRealTime();
        Object.MoveBy(new(0, -Sink * Object.Lay().Size.Y), GrowSeconds).InRealTime();
    }

    /// <summary>Rays behind the box, and a burst out of it.</summary>
    void Shine()
    {
        var rays = new SceneObject("Rays", Object) { SiblingIndex = 0 };
        rays.Lay().Size = new(RaysWidth * Object.Lay().Size.X);
        rays.Add(new Sprite { Name = "views/rays" });
        var turning = rays.Add<ClipPlayer>();
        turning.Play(LevelMotions.RaysIn, () => turning.Play(LevelMotions.Rays));
        particleSystemRenderer.Add(LevelUpDialogMotions.MakeBurst()).Play();
    }

    protected override void OnCreated()
    {
        StartPosition = Object.Position;
        sparks = particleSystemRenderer.Add(MakeSparks());
        button.Clicked += () => OnClick.SafeInvoke(this);
    }

    /// <summary>A few sparks that rise from the open box.</summary>
    static Emitter MakeSparks() => new()
    {
        Colours = [SKColors.White, new(0xFFFFF3C4), new(0xFFFFC233)],
        Rate = 3,
        Loops = true,
        Life = (.8f, 1.5f),
        Size = (10, 24),
        Speed = (40, 110),
        Direction = (65, 115),
        Radius = 70,
        IsAdditive = true,
        IsRealTime = true,
    };
}
