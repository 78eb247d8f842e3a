namespace Core;

/// <summary>Sorts as people do: "item2" comes before "item10".</summary>
public sealed class AlphanumericComparer : IComparer<string>
{
    public static AlphanumericComparer Instance { get; } = new();

    public int Compare(string? s1, string? s2)
    {
        if (s1 == null || s2 == null) return 0;
        for (int at1 = 0, at2 = 0; at1 < s1.Length && at2 < s2.Length;)
        {
            var (one, two) = (Chunk(s1, at1), Chunk(s2, at2));
            var order = char.IsAsciiDigit(one[0])
                && char.IsAsciiDigit(two[0]) ? CompareNumbers(one, two) : string.Compare(one, two, StringComparison.CurrentCulture);
            if (order != 0) return order;
            (at1, at2) = (at1 + one.Length, at2 + two.Length);
        }
        return s1.Length - s2.Length;
    }

    /// <summary>As many digits from there on, or as many other signs, as stand together.</summary>
    static string Chunk(string text, int from)
    {
        var end = from + 1;
        while (end < text.Length && char.IsAsciiDigit(text[end]) == char.IsAsciiDigit(text[from])) end++;
        return text[from..end];
    }

    /// <summary>However long they are.</summary>
    static int CompareNumbers(string one, string two)
    {
        (one, two) = (one.TrimStart('0'), two.TrimStart('0'));
        return one.Length != two.Length ? one.Length - two.Length : string.CompareOrdinal(one, two);
    }
}
