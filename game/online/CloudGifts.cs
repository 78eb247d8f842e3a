namespace Orvane;

/// <summary>
/// Hands over the gift that lies in the player's row. Each item is noted in the moment in which the player has it, and only when he has all
/// of them the gift leaves the row: it is never lost, and never given twice.
/// </summary>
sealed class CloudGifts(OrvaneMain cloud)
{
    public const string Column = "extraBoosters";

    readonly CloudLocalSave save = cloud.DataSave;
    bool isOnItsWay;

    List<ItemTransaction> Items => ItemHelper.GetItemsFromGift(save.Gift.Value);
    bool IsTaken => save.Gift.Value.Length > 0 && save.GiftsTaken.Value >= Items.Count;

    /// <summary>Looks at the gift in the row. Returns what should be left there, or null when it stays as it is.</summary>
    public string? Receive(string gift)
    {
        if (isOnItsWay) return null;
        if (!gift.StartsWith(save.Gift.Value, StringComparison.Ordinal)) OnRemoved();
        // Another one may have been put behind it meanwhile.
        if (IsTaken) return gift[save.Gift.Value.Length..];
        if (gift.Length == 0) return null;
        if (save.Gift.Value.Length == 0) (save.Gift.Value, save.GiftsTaken.Value) = (gift, 0);
        if (IsTaken) return "";
        isOnItsWay = true;
        cloud.OnDispatchAddSomeBatch([.. Items.Skip(save.GiftsTaken.Value)]);
        return null;
    }

    /// <summary>The player has one more of the items.</summary>
    public void OnItemTaken()
    {
        save.GiftsTaken.Value++;
        if (!IsTaken) return;
        isOnItsWay = false;
        Host.One<Settings>().Flush();
        cloud.StartSync(false);
    }

    /// <summary>The gift is no longer in the row.</summary>
    public void OnRemoved() => (save.Gift.Value, save.GiftsTaken.Value) = ("", 0);
}
