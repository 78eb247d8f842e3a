namespace Loc.Models.Types;

/// <summary>The families of goals. The values are stored in level data.</summary>
public enum GoalsType
{
    Combinations = 0,
    RemoveBlockers = 1,
    CatchDropdownElements = 2,
    CollectItems = 3,
    RemoveJelly = 4,
    SpreadJelly = 5,
    TriggerElements = 6,
}
