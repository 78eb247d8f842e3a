namespace Core.UI;

/// <summary>The garden door in front of a change of screen: its leaves meet with a small bounce, the words breathe, and it opens again.</summary>
static class LoaderMotions
{
    const float In = .26f, Idle = 1.6f, Out = .4f;

    /// <summary>The leaves meet, spring apart by a slit, and the words pop up.</summary>
    const float Meet = .17f, Slit = .03f;

    public static void AddTo(ClipPlayer player)
    {
        player.Add(new("clipIn", In, door => Pose(door, static time =>
        {
            var after = Math.Max(0, (time - Meet) / (In - Meet));
            return (after > 0 ? 1 - Slit * MathF.Sin(after * MathF.PI) : Ease.InQuad(time / Meet), Ease.OutBack(after));
        })));
        player.Add(new("clipIdle", Idle, door => Pose(door, time => (1, 1 + .04f * MathF.Sin(time / Idle * MathF.Tau))), Loops: true));
        player.Add(new("clipOut", Out, door => Pose(door, time => (1 - Ease.InCubic(time / Out), 1 - Ease.OutQuad(Math.Min(1, 2 * time / Out))))));
    }

    /// <param name="at">How far the door is closed, and the size of the words.</param>
    static Action<float> Pose(SceneObject door, Func<float, (float Closed, float Words)> at)
    {
        var (left, right, words) = (door.Child("left")!, door.Child("right")!, door.Child("words")!);
        return time =>
        {
            var (closed, size) = at(time);
            var way = door.Host.Screen.Whole.X * .6f * (1 - closed);
            left.Lay().AnchoredPosition = new(-way, 0);
            right.Lay().AnchoredPosition = new(way, 0);
            words.Scale = new(size);
        };
    }
}
