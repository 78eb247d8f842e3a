namespace Gameplay.Competition;

/// <summary>The chest of a place in the contest. Its boosters are the player's once collected, or when the dialog is cut short.</summary>
public sealed class CompetitionRewardDialog : DataContextDialog<CompetitionRewardDialog.Data>
{
    const float FirstPrizeAfter = 1.05f, ButtonSeconds = .25f;
    const int Podium = 3;

    [Bind] readonly ClipPlayer animationVfx = null!;
    [Bind] readonly SceneObject animator = null!;
    [Bind] readonly Button buttonCollect = null!;
    [Bind] readonly LevelUpRewardIcon wand = null!, bomb = null!, music = null!;

    bool isOwed;

    /// <param name="place">From 0.</param>
    public sealed record Data(int place, CompetitionConfig.Reward reward);

    protected override void OnCreated()
    {
        SoundsType = DialogSounds.None;
        AddController(buttonCollect, Collect);
        foreach (var hidden in (SceneObject[])[animationVfx.Object, wand.Object, bomb.Object, music.Object, buttonCollect.Object])
            hidden.IsOn = false;
    }

    protected override void OnInitialize() => isOwed = true;

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        var chest = animator.GetOrAdd<StateAnimator>();
        CompetitionMotions.AnimateChest(chest);
        animator.GetOrAdd<ClipPlayer>().Marked += OnMark;
        chest.Set("GoldSelect", ContextData.place + 1);
        animationVfx.Object.IsOn = true;
        animationVfx.Play(ContextData.place < Podium ? LuckyBoxMotions.JackpotRays : LuckyBoxMotions.Rays);
        var (reward, delay) = (ContextData.reward, FirstPrizeAfter);
        delay = wand.ShowGift(reward.wand, delay);
        delay = bomb.ShowGift(reward.bomb, delay);
        Run(ShowButton(music.ShowGift(reward.music, delay)));
    }

    protected override void OnDestroyed() => Claim();

    void Collect()
    {
        if (IsClosing) return;
        Handover.Hold(this, wand.AsPresent(ItemType.HummerBooster), bomb.AsPresent(ItemType.BombBooster), music.AsPresent(ItemType.ColorBooster));
        Claim();
        Close();
    }

    void Claim()
    {
        if (!isOwed) return;
        isOwed = false;
        App.CompetitionManager.ClaimReward(ContextData.place, ContextData.reward);
    }

    void OnMark(string mark)
    {
        if (mark == CompetitionMotions.Sound) App.Media.Sfx.PlaySound(App.Media.Config.CompetitionSounds.ChestOpen);
        else if (mark == CompetitionMotions.Burst) animator.Add(LevelUpDialogMotions.MakeBurst()).Play();
    }

    IEnumerator<Wait> ShowButton(float delay)
    {
        yield return Wait.RealSeconds(delay);
        var button = buttonCollect.Object;
        (button.IsOn, button.Scale) = (true, Vector2.Zero);
        button.ScaleTo(1, ButtonSeconds).Eased(Ease.OutBack).InRealTime();
        yield return Wait.RealSeconds(ButtonSeconds);
        button.GetOrAdd<ClipPlayer>().Play(CompetitionMotions.Collect);
    }
}
