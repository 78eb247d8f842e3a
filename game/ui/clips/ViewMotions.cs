namespace Core.UI;

/// <summary>
/// The motions that layouts name for views: each comes as a clip for appearing and one for going, which is the same backwards, but quicker.
/// </summary>
static class ViewMotions
{
    const float Usual = .2f, Lively = .25f, Leaving = .15f;

    public static string In(string motion) => motion + " in";

    public static string Out(string motion) => motion + " out";

    public static void AddTo(Clips clips)
    {
        Add("none", 0, static (_, _, _) => { });
        Add("fade", Usual, static (_, _, _) => { });
        Add("pop", Lively, static (view, _, share) => view.Scale = new(.7f + .3f * Ease.OutBack(share)));
        Add("drop", Lively, static (view, rest, share) => view.Position = rest with { Y = rest.Y + 300 * (1 - Ease.OutBack(share)) });
        clips.Add(new("Story_btn", 1.6f, static button => time =>
            button.Scale = new(time < 1 ? 1 + .1f * MathF.Abs(MathF.Sin(time * MathF.Tau)) : 1), Loops: true));
        Add("rise", Usual, static (view, rest, share) => view.Position = rest with { Y = rest.Y + 300 * (1 - Ease.OutQuad(share)) });

        void Add(string motion, float seconds, Action<SceneObject, Vector2, float> pose)
        {
            var goes = Math.Min(seconds, Leaving);
            clips.Add(new(In(motion), seconds, view => Bind(view, pose, time => seconds == 0 ? 1 : time / seconds)));
            clips.Add(new(Out(motion), goes, view => Bind(view, pose, time => goes == 0 ? 0 : 1 - time / goes)));
        }
    }

    static Action<float> Bind(SceneObject view, Action<SceneObject, Vector2, float> pose, Func<float, float> shareAt)
    {
        var (group, rest) = (view.GetOrAdd<Group>(), view.Position);
        return time =>
        {
            var share = shareAt(time);
            // The view is solid long before it has come to rest.
            group.Alpha = Math.Min(1, 2 * share);
            pose(view, rest, share);
        };
    }
}
