using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>The colours of a level.</summary>
public sealed class ColorsConfigData
{
    /// <summary>How many colours pieces can have.</summary>
    public const int Count = 7;

    /// <summary>The most cells on which cascades of none, one, two and three colours come to an end. More colours are enough for any field.</summary>
    static readonly int[] mostCells = [0, 0, 25, 81];

    [Spare] public event Action? ChangeColorsEvent;

    /// <summary>Each game moves the enabled colours on by the same random number of places.</summary>
    [JsonPropertyName("R")]
    public bool Randomize { get; set; }

    /// <summary>For each colour index whether the level uses it.</summary>
    [JsonPropertyName("EC")]
    public bool[] EnabledColors { get; set => field = value ?? GetDefaultColors(); } = GetDefaultColors();

    public static bool[] GetDefaultColors() => [true, true, true, true, true, true, false];

    /// <summary>A move is over at some time, and not the beginning of endless cascades.</summary>
    public bool AreEnoughFor(GridConfigData grid) =>
        EnabledColors.Count(static enabled => enabled) is var count
            && (count >= mostCells.Length || grid.Cells.Count(static cell => cell.Type == CellType.Normal) <= mostCells[count]);

    public bool HasColor(int color) => EnabledColors[color];

    public void SetColor(int color, bool value)
    {
        EnabledColors[color] = value;
        ChangeColorsEvent.SafeInvoke();
    }
}
