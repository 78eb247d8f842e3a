namespace Core.UI;

/// <summary>The garden door in front of a change of screen: its leaves meet with a small bounce, the words breathe, and it opens again.</summary>
static class LoaderMotions
{
    const float In = .35f, Idle = 1.6f, Out = .4f;

    /// <summary>The share of a leaf's way that is left when the words begin to pop up.</summary>
    const float WordsFrom = .6f;

    public static void AddTo(ClipPlayer player)
    {
        player.Add(new("clipIn", In, door => Pose(door, time => (Ease.OutBounce(time / In), Ease.OutBack(Math.Max(0, (time / In - WordsFrom) / (1 - WordsFrom)))))));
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
