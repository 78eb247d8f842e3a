namespace Redactor;

/// <summary>How many sweets of a colour, or bombs of a kind, the level asks for.</summary>
public sealed class CountTaskPanel : BaseTaskPanel
{
    [Bind] readonly NumField countField = null!;

    public int Count => countField.Value;

    public void Initialize(ElementType type, int color, int count)
    {
        ShowIcon(type, color, isRandom: type != ElementType.Simple);
        countField.automodeActive = true;
        countField.Value = count;
        countField.OnValueChange += _ => DispatchChange();
    }
}
