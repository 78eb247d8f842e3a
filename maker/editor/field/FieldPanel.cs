namespace Redactor;

/// <summary>The level as it is edited: a press, or a stroke with the button held, applies the chosen tool to each cell below the pointer.</summary>
public sealed class FieldPanel : Component
{
    const int MaxCellSize = 190;

    CellConfigData? pointed;
    Vector2 last;

    [Bind] readonly GridPanel grid = null!;

    static ToolsController Tools => App.Redactor.Controllers.Tools;

    public void Initialize(LevelConfigData level) => grid.Initialize(level, MaxCellSize, isLive: true);

    /// <summary>The place of the field has changed.</summary>
    public void Fit() => grid.Build();

    protected override void OnCreated()
    {
        var touch = Object.GetOrAdd<Touchable>();
        touch.Pressed += () => Click(last = Object.Host.Pointer.Position);
        touch.Dragged += Stroke;
        touch.Released += () => pointed = null;
    }

    /// <summary>A quick pointer leaves no cell out.</summary>
    void Stroke(Vector2 to)
    {
        var steps = (int)(Vector2.Distance(last, to) / (grid.CellSize / 3)) + 1;
        for (var step = 1; step <= steps; step++) Click(Vector2.Lerp(last, to, (float)step / steps));
        last = to;
    }

    void Click(Vector2 world)
    {
        var cell = grid.Find(world);
        if (cell == pointed) return;
        pointed = cell;
        if (cell != null && !Tools.WasSameToolOnSameCellApplyed(cell)) Tools.Apply(cell);
    }
}
