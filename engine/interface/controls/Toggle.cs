namespace Engine;

/// <summary>A switch that shows the object "on" or the object "off" below it.</summary>
public sealed class Toggle : Control
{
    bool isOn;

    /// <summary>Raised for every change, also when code makes it.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    protected internal override void OnCreated() => Show();

    protected override void Use() => IsOn = !isOn;

    void Show()
    {
        if (Object.Child("on") is { } on) on.IsOn = isOn;
        if (Object.Child("off") is { } off) off.IsOn = !isOn;
    }
}
