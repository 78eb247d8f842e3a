/// <summary>Says thanks for a purchase, and shows what it brought.</summary>
public sealed class PurchasedDialog : OkDialog
{
    [Bind] readonly SceneObject rewardBlock = null!;

    /// <summary>Opens over everything that is seen. The player has got it already.</summary>
    public static void Tell(LocalizationFieldKey text, IPurchaseItem item)
    {
        var dialog = UIManager.OpenDialog<PurchasedDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        dialog.Initialize(text);
        var icons = new ItemToRewardIconDictionary(dialog.rewardBlock);
        icons.ShowGift(type => item.Items.GetValueOrDefault(type));
        dialog.rewardBlock.IsOn = item.Items.Keys.Any(icons.ContainsKey);
        dialog.Object.GetOrAdd<Handover>().Hold(icons.Presents);
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        Object.GetOrAdd<Handover>().SendHome();
    }
}
