/// <summary>The gift for watching a video before a level. Where there are no videos, Bizzle waits in its place.</summary>
public sealed class PreLevelRewardView : Component
{
    [Bind] readonly SceneObject noRewardAnimation = null!, beforeRewardAnimation = null!, rewardButton = null!, tipHandAnimation = null!;

    public void ShowRewardAnimations(bool enabled)
    {
        noRewardAnimation.IsOn = !enabled;
        beforeRewardAnimation.IsOn = rewardButton.IsOn = tipHandAnimation.IsOn = enabled;
    }
}
