using System.Globalization;

namespace Core;

public static class ItemHelper
{
    /// <summary>The key of the item's name in the text table, empty for an item without a name.</summary>
    public static string GetNameTranslation(ItemType type) => type switch
    {
        ItemType.Diamonds => nameof(LocalizationFieldKey.TXT_COINS),
        ItemType.HummerBooster => nameof(LocalizationFieldKey.TXT_NameBooster1),
        ItemType.BombBooster => nameof(LocalizationFieldKey.TXT_NameBooster2),
        ItemType.ColorBooster => nameof(LocalizationFieldKey.TXT_NameBooster3),
        _ => "",
    };

    /// <summary>The boosters have the same numbers among the items.</summary>
    public static BoosterType? GetBooster(ItemType type) =>
        type is ItemType.HummerBooster or ItemType.BombBooster or ItemType.ColorBooster ? (BoosterType)type : null;

    /// <summary>Reads a gift such as "[1:2][0:500]": two hammers, then 500 diamonds. Entries that make no sense are left out.</summary>
    public static List<ItemTransaction> GetItemsFromGift(string gift)
    {
        var items = new List<ItemTransaction>();
        var pieces = gift.Split('[', ']');
        for (var i = 1; i < pieces.Length; i += 2)
        {
            var parts = pieces[i].Split(':');
            if (parts.Length == 2 && Number(parts[0]) is { } type && Enum.IsDefined((ItemType)type) && Number(parts[1]) is > 0 and var count)
                items.Add(new(count) { ItemType = (ItemType)type });
            else
                Log.Warning($"The gift \"{pieces[i]}\" can't be read.");
        }
        return items;
    }

    static int? Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;
}
