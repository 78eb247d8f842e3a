/// <summary>
/// What a dialog has given to the player and still shows. It flies home when the dialog goes, and the diamonds counter waits for that.
/// </summary>
public sealed class Handover : Component
{
    IReadOnlyList<Present> presents = [];
    bool isAwaited;

    static CoinsPanelView? Counter => UIManager.GetPermanentView<CoinsPanelView>();

    /// <summary>To be called before the counter hears of it.</summary>
    public static void Hold(BaseDialog dialog, params IReadOnlyList<Present> presents)
    {
        var handover = dialog.Object.Add<Handover>();
        (handover.presents, handover.isAwaited) = (presents, presents.Any(static present => present is { Type: ItemType.Diamonds, Count: > 0 }));
        if (handover.isAwaited) Counter?.Await(1);
        dialog.OnHideBeginEvent += _ => handover.SendHome();
    }

    /// <summary>A dialog that ends together with its screen has nobody left who would watch.</summary>
    protected override void OnDestroyed() => Release();

    void SendHome()
    {
        BoostersPanelView.Welcome(presents);
        Release();
    }

    void Release()
    {
        if (!isAwaited) return;
        isAwaited = false;
        Counter?.Await(-1);
    }
}
