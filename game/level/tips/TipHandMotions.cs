/// <summary>
/// How the tutorial's hand shows a move: it comes down on the first piece, draws it over to the next cell, and lifts. At the origin of its
/// object lies the tip of its finger, and a unit is one of the board's.
/// </summary>
static class TipHandMotions
{
    const float Seconds = 1.7f;

    public static void AddTo(ClipPlayer hand)
    {
        hand.Add(new($"{TipArrowType.move_down}", Seconds, static thing => BindMove(thing, new(0, -LocConfig.CellSize)), Loops: true));
        hand.Add(new($"{TipArrowType.move_left}", Seconds, static thing => BindMove(thing, new(-LocConfig.CellSize, 0)), Loops: true));
        hand.Add(new($"{TipArrowType.double_tap}", Seconds, BindTaps, Loops: true));
    }

    static Action<float> BindMove(SceneObject hand, Vector2 way)
    {
        const float Down = .35f, Start = .45f, End = 1.05f, Up = 1.15f, Gone = 1.4f;
        var pose = Bind(hand);
        return time => pose(
            way * Ease.InOutQuad(Math.Clamp((time - Start) / (End - Start), 0, 1)),
            time is >= Down and < Up,
            Math.Min(time / .2f, (Gone - time) / (Gone - Up)));
    }

    static Action<float> BindTaps(SceneObject hand)
    {
        var pose = Bind(hand);
        return time => pose(Vector2.Zero, time is >= .3f and < .45f or >= .65f and < .8f, Math.Min(time / .2f, (Seconds - time) / .25f));
    }

    /// <summary>Where the hand is, whether it touches, and how much of it is seen.</summary>
    static Action<Vector2, bool, float> Bind(SceneObject hand)
    {
        var content = hand.Children[0];
        var (point, tap, group) = (content.Child("point")!, content.Child("tap")!, content.GetOrAdd<Group>());
        return (place, touches, alpha) =>
        {
            content.Position = place;
            (point.IsOn, tap.IsOn, group.Alpha) = (!touches, touches, Math.Clamp(alpha, 0, 1));
        };
    }
}
