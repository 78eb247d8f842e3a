namespace Loc.View.Animations;

/// <summary>Throws the pet up with a spin, and draws it more and more firmly to its goal.</summary>
public sealed class PetAnimationMover : BaseAnimationMover
{
    const float maxSpeed = 5 * LocConfig.CellSize;
    const float Gravity = 6 * maxSpeed, Pull = 4 * maxSpeed;

    public Routine MoveTo(Vector2 goal, Action callback)
    {
        var random = Object.Host.Random;
        var start = new Vector2(.1f + .5f * random.NextSingle(), .75f + .25f * random.NextSingle()) * maxSpeed;
        var spin = (30 + 60 * random.NextSingle()) * (random.Next(2) == 0 ? 1 : -1);
        return Run(MoveByForces(goal, start, spin, callback));
    }

    /// <summary>The pet keeps the order and the size that it has in its dialog.</summary>
    protected override void OnEnabled() { }

    IEnumerator<Wait> MoveByForces(Vector2 goal, Vector2 speed, float spin, Action callback)
    {
        const float delta = Clock.Step, step = LocConfig.StepTime;
        Object.Scale = new(Object.Scale.X);
        yield return Wait.Step;
        for (var time = 0f; Vector2.Distance(goal, Object.WorldPosition) >= speed.Length() * delta;)
        {
            var way = Vector2.Normalize(goal - Object.WorldPosition);
            Object.WorldPosition += speed * delta;
            Object.Rotation = time < step / 2 ? Object.Rotation + spin * delta : Object.Rotation * .95f;
            time += delta;
            if (time > step) speed = Vector2.Lerp(speed, way * Pull, Math.Min((time - step) / (5 * step), 1));
            else speed.Y -= Gravity * delta * (2 * step - time) / (2 * step);
            yield return Wait.Step;
        }
        Object.WorldPosition = goal;
        yield return Wait.Step;
        callback();
    }
}
