namespace Core;

/// <summary>Chance for everything but the level's own draws. Each call draws once.</summary>
public static class RandomUtil
{
    static double Draw() => Host.Current.Random.NextDouble();

    /// <summary>A whole number from min to max; each of the two ends comes half as often as a number between them.</summary>
    public static int RandomInt(int min, int max) => min + (int)Math.Round(Draw() * (max - min));

    public static float RandomFloat(float min, float max) => min + (float)Draw() * (max - min);

    public static float RandomFloat(double min, double max) => (float)(min + Draw() * (max - min));

    [Spare] public static float RandomFloat() => (float)Draw();

    public static bool RandomBool() => Draw() < .5;

    public static int RandomSign() => RandomBool() ? -1 : 1;

    /// <summary>Picks a key by its weight.</summary>
    [Spare] public static T? RandomItem<T>(Dictionary<T, int> prob) where T : notnull
    {
        var left = RandomInt(0, Math.Max(prob.Values.Sum(Math.Abs) - 1, 0));
        foreach (var (key, weight) in prob)
        {
            if (left < weight) return key;
            left -= weight;
        }
        return prob.Keys.FirstOrDefault();
    }
}
