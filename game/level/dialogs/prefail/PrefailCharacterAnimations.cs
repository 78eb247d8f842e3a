/// <summary>Quorra jumps for joy when the player goes on.</summary>
public sealed class PrefailCharacterAnimations : Component
{
    const float upDuration = .5f, downDuration = 1;

    [Bind] readonly AnimationPlayer characterAnimation = null!;
    [Bind] readonly SceneObject character = null!, dust = null!, characterTopPosition = null!, characterBottomPosition = null!;

    /// <param name="finishAction">Called when she is out of sight.</param>
    public void ShowAnimation(Action finishAction) => Run(Jump(finishAction));

    IEnumerator<Wait> Jump(Action finishAction)
    {
        character.IsOn = true;
        characterAnimation.Play();
        dust.Add(StarDust.MakeTrail()).Play();
        character.MoveWorldTo(characterTopPosition.WorldPosition, upDuration).Eased(Ease.OutCubic).InRealTime();
        yield return Wait.RealSeconds(upDuration);
        character.MoveWorldTo(characterBottomPosition.WorldPosition, downDuration).Eased(Ease.InCubic).InRealTime();
        yield return Wait.RealSeconds(downDuration);
        finishAction();
    }
}
