/*
 * Holds a whole number, shows it in a label and tells listeners when it changes. Both buttons end
 * in the setter of Value, as does code that sets the number directly, so text, field and event
 * stay together there.
 */
using System.Globalization;

namespace Core.UI;

/// <summary>A number from 0 up, with a button for less and one for more.</summary>
public sealed class NumField : Component
{
    [Bind] readonly SceneObject decrementButton = null!, incrementButton = null!;
    [Bind] readonly Label valueText = null!;

    int intValue;

    public event Action<NumField>? OnValueChange;

    /// <summary>The buttons repeat while they are held.</summary>
    public bool automodeActive
    {
        get;
        set
        {
            field = value;
            foreach (var button in Buttons) button.automodeActive = value;
        }
    }

    public int Value
    {
        get => intValue;
        set
        {
            // Written before the comparison, because OnCreated sets 0, which the field holds
            // already: the label gets its text, but no event is raised.
            valueText.Text = value.ToString(CultureInfo.InvariantCulture);
            if (intValue == value) return;
            // Stored before the event, so a listener reads the new number, and one that sets the
            // same number again ends at the check above.
            intValue = value;
            OnValueChange.SafeInvoke(this);
        }
    }

    [Spare] public bool IncrementActive
    {
        get => incrementButton.IsOn;
        set => incrementButton.IsOn = value;
    }

    [Spare] public bool DecrementActive
    {
        get => decrementButton.IsOn;
        set => decrementButton.IsOn = value;
    }

    AutoButton[] Buttons => [decrementButton.GetOrAdd<AutoButton>(), incrementButton.GetOrAdd<AutoButton>()];

    public void IncrementValue() => Value = intValue + 1;

    public void DecrementValue()
    {
        if (intValue > 0) Value = intValue - 1;
    }

    protected override void OnCreated()
    {
        Value = 0;
        Buttons[0].OnClick += DecrementValue;
        Buttons[1].OnClick += IncrementValue;
    }
}
