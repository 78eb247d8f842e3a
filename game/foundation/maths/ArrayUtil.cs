/*
 * Small helpers for arrays, and for lists that are shuffled or swapped in place; they keep no
 * state, and only the shuffle draws on chance.
 */
namespace Core;

public static class ArrayUtil
{
    /// <summary>Puts the items in a random order, in place.</summary>
    public static void Shuffle<T>(IList<T> items)
    {
        // RandomInt includes both ends, so an item may stay where it is: three items draw from 0
        // to 2, then from 0 to 1.
        for (var n = items.Count - 1; n > 0; n--) Swap(items, RandomUtil.RandomInt(0, n), n);
    }

    public static void Swap<T>(IList<T> list, int index1, int index2) => (list[index1], list[index2]) = (list[index2], list[index1]);

    /// <summary>
    /// The first match, or -1 when there is none, which Contains relies on.
    /// </summary>
    public static int IndexOf<T>(T[] array, T item) => Array.IndexOf(array, item);

    [Spare] public static bool Contains<T>(T[] array, T item) => IndexOf(array, item) >= 0;

    [Spare] public static bool ContainsIndex(Array array, int index) => index >= 0 && index < array.Length;

    /// <summary>The following index; after the last comes the first.</summary>
    [Spare] public static int NextIndex<T>(T[] array, int index) => index < array.Length - 1 ? index + 1 : 0;

    [Spare] public static T[] AsArray<T>(T item) => [item];

    [Spare] public static void Clear<T>(T[] array) => Array.Clear(array);

    /// <summary>
    /// A null array is skipped.
    /// </summary>
    [Spare] public static void Init<T>(T[]? array, T defaultValue) => array?.AsSpan().Fill(defaultValue);

    [Spare] public static void Init<T>(T[,]? array, T defaultValue)
    {
        // With a null array the comparison is false, so the loop never starts.
        for (var x = 0; x < array?.GetLength(0); x++)
            for (var y = 0; y < array.GetLength(1); y++)
                array[x, y] = defaultValue;
    }

    [Spare] public static void AssertNotEmpty(Array? array)
    {
        ArgumentNullException.ThrowIfNull(array);
        if (array.Length == 0) throw new ArgumentException("Colection is empty", nameof(array));
    }
}
