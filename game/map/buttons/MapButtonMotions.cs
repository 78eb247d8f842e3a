/// <summary>What moves on the buttons beside the map.</summary>
static class MapButtonMotions
{
    public const string Video = "ADS_icon_idle";

    const float Seconds = 2.4f;

    public static void AddTo(Clips clips) => clips.Add(new(Video, Seconds, BindVideo, Loops: true));

    /// <summary>The diamond hops, and the play sign beats.</summary>
    static Action<float> BindVideo(SceneObject button)
    {
        var (diamond, sign) = (button.Child("button/diamond")!, button.Child("button/sign")!);
        var rest = diamond.Position;
        return time =>
        {
            diamond.Position = rest + new Vector2(0, 16 * MathF.Sin(Math.Min(1, time / .45f) * MathF.PI));
            sign.Scale = new(1 + .12f * MathF.Sin(Math.Clamp((time - .45f) / .5f, 0, 1) * MathF.PI));
        };
    }
}
