namespace Core.UI;

/// <summary>Opens and closes the list of a picker. A press beside them closes it as well.</summary>
public sealed class PickerButton : Component
{
    bool isActive;

    /// <summary>Raised with whether the list is to be open.</summary>
    public event Action<bool>? ChangeStatusEvent;

    /// <summary>The pointer is over the button, or over something that hangs below it.</summary>
    bool IsPointer => Object.Host.Pointer.Find(Object.Host.Pointer.Position)?.FindAbove<PickerButton>() == this;

    public void ChangeStatus() => ChangeStatus(!isActive);

    public void ChangeStatus(bool value)
    {
        isActive = value;
        ChangeStatusEvent.SafeInvoke(value);
    }

    protected override void OnEnabled() => Object.GetOrAdd<Button>().Clicked += ChangeStatus;

    protected override void OnDisabled() => Object.GetOrAdd<Button>().Clicked -= ChangeStatus;

    protected override void OnUpdate()
    {
        if (isActive && Object.Host.Input.WasPressed && !IsPointer) ChangeStatus(false);
    }
}
