namespace Loc.View.Animations;

/// <summary>Shoots the pet to its goal in a curve, with a spin.</summary>
public sealed class PetAnimationMover : BaseAnimationMover
{
    const float Seconds = .28f, Height = 1.5f * LocConfig.CellSize, Spin = 25;

    public Routine MoveTo(Vector2 goal) => Run(Fly(goal));

    /// <summary>The pet keeps the order and the size that it has in its dialog.</summary>
    protected override void OnEnabled() { }

    IEnumerator<Wait> Fly(Vector2 goal)
    {
        Object.Scale = new(Object.Scale.X);
        var start = Object.WorldPosition;
        for (var time = Clock.Step; time < Seconds; time += Clock.Step)
        {
            var share = Ease.InQuad(time / Seconds);
            var arc = 4 * share * (1 - share);
            Object.WorldPosition = Vector2.Lerp(start, goal, share) + new Vector2(0, Height * arc);
            Object.Rotation = Spin * arc;
            yield return Wait.Step;
        }
        (Object.WorldPosition, Object.Rotation) = (goal, 0);
    }
}
