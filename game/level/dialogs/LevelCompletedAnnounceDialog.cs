/// <summary>Tells that all goals are reached, under a bunch of stars. How many were earned is not told yet.</summary>
public sealed class LevelCompletedAnnounceDialog : BaseAnnounceDialog<LocationData>
{
    const float ScaleSeconds = .4f;

    [Bind] readonly SceneObject starsImagesContainer = null!;

    readonly Dictionary<SceneObject, Vector2> startScales = [];

    protected override void OnCreated()
    {
        SoundsType = DialogSounds.LevelGoalsDone;
        foreach (var star in starsImagesContainer.Children)
        {
            startScales[star] = star.Scale;
            star.Scale = Vector2.Zero;
        }
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        foreach (var (star, scale) in startScales) star.ScaleTo(scale, ScaleSeconds).Eased(Ease.OutBack);
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        foreach (var star in startScales.Keys) star.ScaleTo(0, ScaleSeconds).Eased(Ease.InBack);
    }
}
