namespace Loc.Controllers;

/// <summary>The colours of the level, and which of them a new piece gets.</summary>
public sealed class Painter : LocController
{
    /// <summary>The colour indices in play.</summary>
    public List<int> Colors { get; private set; } = [];

    /// <summary>Colours that a tutorial hands out first, in this order.</summary>
    public List<int>? TipsColors { get; set; }

    public void Initialize(List<int> colors) => Colors = colors;

    public int GetRandomColor()
    {
        var pick = RandomUtils.GetRandomElement(Colors);
        if (TipsColors is not { Count: > 0 } first) return pick;
        pick = first[0];
        first.RemoveAt(0);
        return pick;
    }

    public List<int> GetAvailableColorsExcept(ICollection<int> bannedColors) => Colors.FindAll(color => !bannedColors.Contains(color));
}
