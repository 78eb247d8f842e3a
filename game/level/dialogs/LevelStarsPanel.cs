/// <summary>The three stars of a level: those that were earned, and the empty places of the others.</summary>
public sealed class LevelStarsPanel : Component
{
    [Bind] readonly List<SceneObject> ActiveStars = null!, UnactiveStars = null!;
    [Bind] readonly List<ClipPlayer> animators = null!;
    [Bind] readonly List<AnimationPlayer> glows = null!;

    public void Init(int count)
    {
        for (var i = 0; i < ActiveStars.Count; i++) (ActiveStars[i].IsOn, UnactiveStars[i].IsOn) = (i < count, i >= count);
    }

    /// <summary>Lets one star come in over its empty place. Until then none is seen there.</summary>
    public void PlayAnimation(int starId)
    {
        ActiveStars[starId].IsOn = true;
        animators[starId].Play(LevelMotions.Star);
        glows[starId].Object.Host.Tweens.Call(LevelMotions.StarLands, glows[starId].Flash).InRealTime();
    }

    /// <summary>Shows only the empty places, which are filled by and by.</summary>
    public void Clear()
    {
        foreach (var star in ActiveStars) star.IsOn = false;
    }
}
