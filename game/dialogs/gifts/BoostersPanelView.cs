/// <summary>Takes in what the player has been given, over everything: the view that it lay in may be gone by then.</summary>
public sealed class BoostersPanelView : BasePermanentView
{
    [Bind] readonly BoosterPanel boosterPanel = null!;

    /// <summary>The player still watches how something arrives.</summary>
    public static bool IsAwaiting =>
        UIManager.GetPermanentView<BoostersPanelView>() is { boosterPanel.IsAwaiting: true }
        || UIManager.GetPermanentView<CoinsPanelView>() is { IsAwaiting: true };

    /// <summary>Lets what is the player's already fly home, from where it is seen now.</summary>
    public static void Welcome(IReadOnlyList<Present> presents)
    {
        var isScreenFree = UIManager.DialogManager.Dialogs.TrueForAll(static dialog => dialog.IsClosing);
        if (UIManager.GetPermanentView<BoostersPanelView>() is { } view)
            view.Run(view.boosterPanel.Welcome(presents, isScreenFree ? UIManager.ScreenManager.CurrentScreen as IBoosterBar : null));
    }

    protected override void OnViewCreated()
    {
        boosterPanel.Fill<LuckyBoxBoosterItem>();
        Object.GetOrAdd<Group>().CatchesTouches = false;
        UIManager.ShowPermanentView<InstantTransition>(this, 0);
    }
}
