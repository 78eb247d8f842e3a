namespace Redactor;

/// <summary>How many sweets of a colour, bombs of a kind, or pairs of bombs the level asks for.</summary>
public sealed class CountTaskPanel : BaseTaskPanel
{
    [Bind] readonly NumField countField = null!;

    /// <summary>The second bomb of a pair.</summary>
    [Bind] readonly Sprite? otherIcon = null;

    public int Count
    {
        get => countField.Value;
        set => Fill(() => countField.Value = value);
    }

    public void Initialize(RemoveTaskConfigData task)
    {
        ShowIcon(task.Element, task.Color, isRandom: task.Element != ElementType.Simple);
        if (otherIcon != null) ShowIcon(otherIcon, task.AdditionalElement, isRandom: true);
        countField.automodeActive = true;
        countField.OnValueChange += _ => DispatchChange();
    }
}
