/// <summary>The looks of a level's button, and the motions that lead from one to the next.</summary>
public sealed class MapLevelStateAnimation : Component
{
    const float CurrentScale = 1.2f, GlowSize = 220;

    /// <summary>The player's next level stands before its neighbours.</summary>
    const int CurrentOrder = 2;

    [Bind] readonly List<SceneObject> unactiveStars = null!;
    [Bind] readonly List<SceneObject> animationStars = null!;

    ClipPlayer animation = null!;
    ClipPlayer[] starClips = [];
    Canvas? activeCanvas;

    SceneObject Button => Object.Parent!;

    public void SetState(MapLevelState mapLevelState, int stars, bool playAnimation, bool onlyState, Action? onAnimated = null)
    {
        animation.Stop();
        switch (mapLevelState)
        {
            case MapLevelState.LOCKED:
                animation.Sample(MapLevelClips.Unlock, 0);
                break;
            case MapLevelState.COMPLETED:
                for (var i = 0; i < starClips.Length; i++) starClips[i].Object.IsOn = !onlyState && i < stars;
                animation.Sample(MapLevelClips.Done, animation.Length(MapLevelClips.Done));
                break;
            case MapLevelState.MAXDONE when playAnimation:
                App.Media.Sfx.PlaySound(App.Media.Config.UISounds.UnlockLevelIcon);
                Button.ScaleTo(CurrentScale, animation.Length(MapLevelClips.Unlock)).InRealTime();
                animation.Play(MapLevelClips.Unlock, () =>
                {
                    SetState(MapLevelState.MAXDONE, -1, false, false);
                    onAnimated?.Invoke();
                });
                break;
            case MapLevelState.MAXDONE:
                animation.Sample(MapLevelClips.Unlock, animation.Length(MapLevelClips.Unlock));
                Button.Scale = new(CurrentScale);
                if (!onlyState) StandOut();
                break;
        }
    }

    public void PlayDoneAnimation(Action? callback = null)
    {
        Button.Scale = new(CurrentScale);
        Button.ScaleTo(1, animation.Length(MapLevelClips.Done)).InRealTime();
        animation.Play(MapLevelClips.Done, callback);
    }

    public void PlayStarOpenAnimation(int starId, bool enabled)
    {
        starClips[starId].Object.IsOn = enabled;
        if (!enabled) return;
        starClips[starId].Play(MapLevelClips.StarOpen);
        var glow = new SceneObject("Glow", GetStar(starId)) { SiblingIndex = 0 }.Add<AnimationPlayer>();
        (glow.Animation, glow.Size) = (Host.One<Content>().Animation("effects/collect-glow"), new(GlowSize));
        glow.Play(done: glow.Object.Destroy);
    }

    /// <summary>The place of a star on the button.</summary>
    public SceneObject GetStar(int num) => num >= 0 && num < unactiveStars.Count ? unactiveStars[num] : Object;

    protected override void OnCreated()
    {
        animation = Object.GetOrAdd<ClipPlayer>();
        starClips = [.. animationStars.Select(star => star.GetOrAdd<ClipPlayer>())];
    }

    /// <summary>The level stands still while a dialog covers the map.</summary>
    protected override void OnUpdate()
    {
        if (activeCanvas != null) animation.Speed = UIManager.DialogManager.DialogsShown ? 0 : 1;
    }

    void StandOut()
    {
        if (activeCanvas == null)
        {
            activeCanvas = Button.Add<Canvas>();
            activeCanvas.Order = CurrentOrder;
        }
        animation.Play(MapLevelClips.Idle);
    }
}
