namespace Loc.Core.Tools;

/// <summary>Picks and shuffles with the game's chance, not with the level's own.</summary>
public static class RandomUtils
{
    static Random Random => Host.Current.Random;

    /// <summary>Any entry; the type's default for an empty list.</summary>
    public static T? GetRandomElement<T>(IReadOnlyList<T> list) => list.Count == 0 ? default : list[Random.Next(list.Count)];

    /// <summary>A key, as probable as its share of all weights.</summary>
    public static T ByProbability<T>(Dictionary<T, int> weights) where T : notnull
    {
        var sum = 0;
        foreach (var weight in weights.Values) sum += weight;
        var left = Random.NextSingle() * sum;
        var last = default(T)!;
        foreach (var (key, weight) in weights)
        {
            if (left <= weight) return key;
            left -= weight;
            last = key;
        }
        return last;
    }

    public static void RandomizeList<T>(IList<T> list)
    {
        for (var i = 1; i < list.Count; i++)
        {
            var j = Random.Next(i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
