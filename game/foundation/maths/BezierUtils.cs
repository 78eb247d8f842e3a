namespace Core;

/// <summary>Curves for flying things, and the flight along them at an even speed.</summary>
public static class BezierUtils
{
    const int PartitionCount = 100;
    const float Partition = 1f / PartitionCount;

    /// <summary>The length of the curve from its start to each hundredth of its parameter.</summary>
    public static List<float> GetTimeIntervalDistances(this Bezier bezier)
    {
        var distances = new List<float>(PartitionCount + 1) { 0 };
        for (var i = 1; i <= PartitionCount; i++)
            distances.Add(distances[^1] + Vector2.Distance(bezier.GetPoint(i * Partition), bezier.GetPoint((i - 1) * Partition)));
        return distances;
    }

    /// <summary>Points of the curve at equal distances of about one step.</summary>
    public static List<Vector2> GetPointsList(this Bezier bezier, float step)
    {
        var distances = bezier.GetTimeIntervalDistances();
        var count = Math.Max((int)Math.Round(distances[^1] / step), 1);
        var points = new List<Vector2>(count + 1) { bezier.P1 };
        for (int j = 1, i = 0; j < count; j++)
        {
            var target = distances[^1] / count * j;
            while (distances[i] < target) i++;
            points.Add(bezier.GetPoint(MathHelper.NormalizeValueWithNewRange(
                target, new(distances[i - 1], distances[i]), new((i - 1) * Partition, i * Partition))));
        }
        points.Add(bezier.P2);
        return points;
    }

    /// <summary>
    /// Appends the flight to a sequence, or to a new one. The runtime action hears the share of the way after each straight piece.
    /// </summary>
    public static Sequence MoveByBezier(
        this SceneObject thing, Bezier bezier, float speed, float step, bool localPosition = false,
        Action<float>? runtimeAction = null, Action? completeCallback = null, Sequence? sequence = null)
    {
        thing.Rotation = 0;
        var points = bezier.GetPointsList(step);
        sequence ??= new();
        for (var i = 1; i < points.Count; i++)
        {
            var seconds = Vector2.Distance(points[i], points[i - 1]) / speed;
            var move = localPosition ? thing.MoveTo(points[i], seconds) : thing.MoveWorldTo(points[i], seconds);
            sequence.Append(move.Eased(Ease.Linear));
            var share = i / (points.Count - 1f);
            if (runtimeAction != null) sequence.Call(() => runtimeAction(share));
        }
        if (completeCallback != null) sequence.Call(completeCallback);
        return sequence;
    }

    /// <summary>Leaves sideways and arrives upright.</summary>
    public static Bezier GetBezierSide(Vector2 start, Vector2 finish, float multiplier)
    {
        var m = Math.Clamp(multiplier, 0, 1);
        return new(start, finish, new(float.Lerp(start.X, finish.X, m), start.Y), new(finish.X, float.Lerp(finish.Y, start.Y, m)));
    }

    /// <summary>Leaves upright and arrives from the side.</summary>
    [Spare] public static Bezier GetBezierUpDown(Vector2 start, Vector2 finish, float multiplier)
    {
        var m = Math.Clamp(multiplier, 0, 1);
        return new(start, finish, new(start.X, float.Lerp(finish.Y, start.Y, m)), new(float.Lerp(start.X, finish.X, m), start.Y));
    }

    /// <summary>Goes over a hill of about the given height.</summary>
    public static Bezier GetBezierArc(Vector2 start, Vector2 finish, float arcMultiplier) =>
        new(start, finish, start + new Vector2(0, arcMultiplier), finish + new Vector2(0, arcMultiplier));
}
