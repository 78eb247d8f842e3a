namespace Redactor;

/// <summary>Whether and how often a kind comes from above during play, and whether the level asks for it.</summary>
public sealed class SpawnTaskPanel : BaseTaskPanel
{
    [Bind] readonly Toggle isActiveToggle = null!, isTaskToggle = null!;
    [Bind] readonly NumField totalValue = null!, maxOnLevelValue = null!, minMovesValue = null!, maxMovesValue = null!;

    public bool IsTask
    {
        get => isTaskToggle.IsOn;
        set => Fill(() => isTaskToggle.IsOn = value);
    }

    public void Initialize(TypeConfigData data)
    {
        ShowIcon(data.Type, isRandom: true);
        isActiveToggle.IsOn = data.IsActive;
        (totalValue.Value, maxOnLevelValue.Value, minMovesValue.Value, maxMovesValue.Value) =
            (data.Total, data.MaxOnField, Math.Min(data.MinMoves, data.MaxMoves), data.MaxMoves);
        isActiveToggle.Changed += _ => DispatchChange();
        isTaskToggle.Changed += _ => DispatchChange();
        foreach (var field in (NumField[])[totalValue, maxOnLevelValue, minMovesValue, maxMovesValue])
        {
            field.automodeActive = true;
            field.OnValueChange += OnNumber;
        }
    }

    public TypeConfigData GetTypeData(ElementType type) => new()
    {
        Type = type, IsActive = isActiveToggle.IsOn, Total = totalValue.Value, MaxOnField = maxOnLevelValue.Value,
        MinMoves = minMovesValue.Value, MaxMoves = maxMovesValue.Value,
    };

    /// <summary>The least never exceeds the most.</summary>
    void OnNumber(NumField _)
    {
        if (maxMovesValue.Value < minMovesValue.Value) minMovesValue.Value = maxMovesValue.Value;
        DispatchChange();
    }
}
