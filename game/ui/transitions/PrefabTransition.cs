namespace Core.UI;

/// <summary>Lets a cover over everything fade away from the view, or close over it.</summary>
[Spare]
public sealed class PrefabTransition : TransitionBase
{
    public const string PrefabPath = "Prefabs/UI/Transition";

    SceneObject? cover;

    protected override void Play(float duration)
    {
        cover = Host.Current.Templates.Create(PrefabPath);
        var group = cover.GetOrAdd<Group>();
        group.Alpha = IsShowing ? 1 : 0;
        group.FadeTo(1 - group.Alpha, duration).InRealTime().Then(() =>
        {
            Stop();
            Finish();
        });
    }

    protected override void Stop() => cover?.Destroy();
}
