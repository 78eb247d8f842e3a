namespace Core;

[Spare]
public static class ListUtils
{
    /// <summary>Appends all items; one that is no T throws, and those before it stay.</summary>
    public static void AddSubclassRangle<T, K>(List<T> list, List<K> listToAdd)
    {
        foreach (var item in listToAdd) list.Add((T)(object)item!);
    }

    public static void RemoveElementsOfType<T, K>(List<T> list) => list.RemoveAll(static item => item is K);
}
