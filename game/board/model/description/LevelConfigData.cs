using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>The description from which a level is built, and which the level editor changes.</summary>
public sealed class LevelConfigData
{
    public event Action? GravityChangedEvent;
    public event Action? SizeChangeEvent;

    [JsonPropertyName("CS")]
    public ColorsConfigData Colors { get; set => field = value ?? new(); } = new();

    [JsonPropertyName("ST")]
    public SpawnTypesConfigData SpawnTypes { get; set => field = value ?? new(); } = new();

    /// <summary>Where pieces fall to in cells that have no gravity element of their own.</summary>
    [JsonPropertyName("GD")]
    public GravityDirection GravityDirection { get; set; }

    [JsonPropertyName("GRD")]
    public GridConfigData Grid { get; set => field = value ?? new(); } = new();

    [JsonPropertyName("GL")]
    public GoalsConfigData Goals { get; set => field = value ?? new(); } = new();

    [JsonPropertyName("S")]
    public ScoreConfigData Score { get; set => field = value ?? new(); } = new();

    [JsonPropertyName("M")]
    [Spare] public float Multiple { get; set; } = 1;

    /// <summary>Every game of the level has the same spawns.</summary>
    [JsonPropertyName("TRM")]
    public bool TestRandomMode { get; set; }

    [JsonPropertyName("DF")]
    public int Difficulty { get; set; }

    /// <summary>Tells variants of one level number apart.</summary>
    [JsonPropertyName("ABT")]
    public int ABTest { get; set; }

    [Spare] public void FillEmptyData() => Grid.SetSize(GridConfigData.MIN_SIZE, GridConfigData.MIN_SIZE);

    public void SetDefaultGravityDirection(GravityDirection direction)
    {
        GravityDirection = direction;
        GravityChangedEvent.SafeInvoke();
    }

    /// <summary>Keeps the cells that both sizes have, counted from the upper left corner; new cells hold a simple piece.</summary>
    public void SetSize(int sizeX, int sizeY)
    {
        if (Grid.SizeX == sizeX && Grid.SizeY == sizeY) return;
        var (old, resized) = (Grid, new GridConfigData());
        resized.SetSize(sizeX, sizeY);
        for (var y = 0; y < sizeY; y++)
            for (var x = 0; x < sizeX; x++)
                resized[x, y] = old.Exist(new(x, y)) ? old[x, y] : CellConfigData.GetDefaultCellConfig();
        Grid = resized;
        SizeChangeEvent.SafeInvoke();
    }

    public Point GetSize() => new(Grid.SizeX, Grid.SizeY);

    /// <summary>The step by which a piece in this cell falls; row numbers grow downward here.</summary>
    public Point GetGravity(Point p) => (Grid[p].GetLayerData(Layer.Gravity)?.Gravity ?? GravityDirection) switch
    {
        GravityDirection.Up => new(0, -1),
        GravityDirection.Left => new(-1, 0),
        GravityDirection.Right => new(1, 0),
        _ => new(0, 1),
    };

    public int GetElementsCount(ElementType element, int color)
    {
        var count = 0;
        foreach (var cell in Grid.Cells)
            if (cell.HasElement(element, color)) count++;
        return count;
    }
}
