namespace Core.UI;

/// <summary>Ends an animation that comes, stays and goes.</summary>
[Spare]
public sealed class InIdleOutAnimator : Component
{
    const string Finish = "Finish";

    public void FinishAnimation() => Object.GetOrAdd<StateAnimator>().Pull(Finish);
}
