namespace Loc.View.Elements;

static class HitPointLists
{
    /// <summary>The last entry of a list that goes by hit points serves for all higher numbers.</summary>
    public static T AtOrLast<T>(this T[] list, int index) => list[Math.Min(index, list.Length - 1)];
}
