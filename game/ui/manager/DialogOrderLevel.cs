namespace Core.UI.Manager;

/// <summary>The bands in which dialogs are drawn, one above the other.</summary>
public enum DialogOrderLevel
{
    Low = 0,
    Average = 1,
    High = 2,
    OverAll = 3,
}
