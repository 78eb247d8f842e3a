namespace Core.UI;

/// <summary>What the diamonds counter does when a certain view comes up.</summary>
/// <param name="addButtonShowed">The way to the shop is open from there.</param>
/// <param name="isUnderView">The counter lies just below the view, as part of what the view covers.</param>
/// <param name="dontShow">The counter stays, but does not come up for this view.</param>
public readonly record struct CoinsPanelViewData(bool addButtonShowed = false, bool isUnderView = false, bool dontShow = false)
{
    /// <summary>The player spends or gets diamonds here.</summary>
    public static CoinsPanelViewData Seen { get; } = new();

    /// <summary>Whatever the counter does, the view leaves it so.</summary>
    public static CoinsPanelViewData Below { get; } = new(isUnderView: true, dontShow: true);
}
