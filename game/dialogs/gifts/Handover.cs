/// <summary>
/// What a dialog has given to the player and still shows. It flies home when the dialog goes, and the diamonds counter waits for that.
/// </summary>
public sealed class Handover : Component
{
    IReadOnlyList<Present> presents = [];
    bool isAwaited;

    static CoinsPanelView? Counter => UIManager.GetPermanentView<CoinsPanelView>();

    /// <summary>To be called before the player gets it.</summary>
    public void Hold(params IReadOnlyList<Present> presents)
    {
        this.presents = presents;
        isAwaited = presents.Any(static present => present is { Type: ItemType.Diamonds, Count: > 0 });
        if (isAwaited) Counter?.Await(1);
    }

    /// <summary>Nothing flies twice.</summary>
    public void SendHome()
    {
        BoostersPanelView.Welcome(presents);
        presents = [];
        Release();
    }

    /// <summary>A dialog that ends together with its screen has nobody left who would watch.</summary>
    protected override void OnDestroyed() => Release();

    void Release()
    {
        if (!isAwaited) return;
        isAwaited = false;
        Counter?.Await(-1);
    }
}
