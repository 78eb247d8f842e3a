/// <summary>What moves on the tiles of the daily gifts.</summary>
static class DailyBonusMotions
{
    public const string Open = "DailyBonusOpen", Tick = "DailyBonusTick";

    const float Seconds = .5f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(Open, Seconds, BindOpen));
        clips.Add(new(Tick, Seconds, BindTick));
    }

    /// <summary>The gift hops, swells and is gone together with its cover.</summary>
    static Action<float> BindOpen(SceneObject wrapping)
    {
        var group = wrapping.GetOrAdd<Group>();
        var gifts = wrapping.Children.Skip(1).Select(static gift => (gift, gift.Position)).ToList();
        return time =>
        {
            var (hop, burst) = (Math.Min(1, time / .3f), Math.Max(0, (time - .3f) / .2f));
            foreach (var (gift, rest) in gifts)
            {
                gift.Position = rest + new Vector2(0, 26 * MathF.Sin(hop * MathF.PI));
                var squash = .14f * MathF.Sin(hop * MathF.Tau);
                gift.Scale = new Vector2(1 + squash, 1 - squash) * (1 + .5f * Ease.OutQuad(burst));
            }
            group.Alpha = 1 - burst;
        };
    }

    /// <summary>Today's tile stays bright; only its tick is stamped on.</summary>
    static Action<float> BindTick(SceneObject completed)
    {
        var (plate, tick) = (completed.Child("plate")!, completed.Child("tick")!);
        return time =>
        {
            (plate.IsOn, tick.IsOn) = (false, true);
            var fall = Math.Min(1, time / .2f);
            tick.Scale = new(time < .2f ? 1.8f - .9f * Ease.InQuad(fall) : .9f + .1f * Ease.OutBack((time - .2f) / .3f));
        };
    }
}
