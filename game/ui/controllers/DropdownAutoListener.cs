namespace Core.UI;

/// <summary>Hears the index that is chosen in a drop-down list.</summary>
[Spare]
public sealed class DropdownAutoListener(DropDown dropdown, Action<int> handler) : BaseViewController
{
    protected override void OnSubscribe() => dropdown.Changed += handler;

    protected override void OnUnsubscribe() => dropdown.Changed -= handler;
}
