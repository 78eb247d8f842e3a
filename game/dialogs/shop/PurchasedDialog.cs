/// <summary>Says thanks for a purchase, and shows what it brought.</summary>
public sealed class PurchasedDialog : OkDialog
{
    [Bind] readonly SceneObject rewardBlock = null!;

    /// <summary>Opens over everything that is seen. The player has got it already.</summary>
    public static void Tell(LocalizationFieldKey text, IReadOnlyDictionary<ItemType, int> items)
    {
        var dialog = UIManager.OpenDialog<PurchasedDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        dialog.Initialize(text);
        var icons = new ItemToRewardIconDictionary(dialog.rewardBlock);
        icons.ShowGift(type => items.GetValueOrDefault(type));
        dialog.rewardBlock.IsOn = items.Keys.Any(icons.ContainsKey);
        Handover.Hold(dialog, icons.Presents);
    }
}
