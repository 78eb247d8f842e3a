/// <summary>The key on its level, with the time that is left to reach it. When that is over the key is lost, whatever else goes on.</summary>
public sealed class LevelUpKeyLevelIcon : BaseLevelIcon
{
    [Bind] readonly Label timerText = null!;
    [Bind] readonly SceneObject plate = null!;

    protected override LevelUpPopupLocation Location => LevelUpPopupLocation.KeyOnLevel;
    protected override string AppearAnimationName => LevelUpMapMotions.KeyAppear;
    protected override string IdleAnimationName => LevelUpMapMotions.KeyIdle;
    protected override string HideAnimationName => LevelUpMapMotions.KeyLost;
    protected override string AppearSound => App.Media.Config.LevelUpSounds.KeyAppear;
    protected override string HideSound => App.Media.Config.LevelUpSounds.KeyAppear;

    protected override void OnEnabled() => LevelUp.OnKeyDisappear += Hide;

    protected override void OnDisabled() => LevelUp.OnKeyDisappear -= Hide;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (LevelUp is not { IsValid: true, Progress: { } progress }) return;
        var left = progress.KeyCloseTime - TimeUtils.Now;
        plate.IsOn = left >= TimeSpan.Zero && IsAtRest;
        if (plate.IsOn) timerText.Text = TextUtils.ToHours(left);
        else LevelUp.HideKey();
    }
}
