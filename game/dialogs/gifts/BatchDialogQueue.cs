/// <summary>Holds gifts until the player can look at them: on the home screen or the map, when nothing else is open.</summary>
public sealed class BatchDialogQueue
{
    readonly Queue<ItemTransaction> gifts = [];

    static readonly string[] screensToShow = [nameof(HomeScreen), nameof(LevelMapScreen)];

    public void Initialize()
    {
        UIManager.ScreenManager.ScreenChanged += Check;
        UIManager.DialogManager.OnDialogClosed += Check;
    }

    public void Add(ItemTransaction oneGift) => gifts.Enqueue(oneGift);

    /// <summary>One gift at a time; when its dialog closes, the next one comes.</summary>
    void Check(string changedView)
    {
        if (UIManager.DialogManager.DialogsShown || !screensToShow.Contains(UIManager.ScreenManager.CurrentScreenName)) return;
        if (gifts.TryDequeue(out var gift)) UIManager.OpenDialog<BatchDialog, AnimateTransition>().Initialize(gift);
    }
}
