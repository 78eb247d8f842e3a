namespace Redactor;

/// <summary>Draws a level as large as fits into its place: the ground, and the layers over it.</summary>
public sealed class GridPanel : Component
{
    static readonly Layer[] Layers = [Layer.SecondBack, Layer.Back, Layer.Match, Layer.Fore, Layer.Blocker, Layer.Gravity];

    readonly Dictionary<Layer, Group> views = [];
    LevelConfigData? level;
    SceneObject? grid;
    int maxCellSize;
    bool isLive;

    static LayersData Visibility => App.Redactor.Models.Layers;

    /// <summary>In the units of the world.</summary>
    public float CellSize { get; private set; } = 1;

    /// <param name="data">The level to draw.</param>
    /// <param name="mostUnits">The largest size of a cell.</param>
    /// <param name="isLive">Follow each change, and not only what the level is now.</param>
    public void Initialize(LevelConfigData data, int mostUnits, bool isLive)
    {
        Forget();
        (level, maxCellSize, this.isLive) = (data, mostUnits, isLive);
        Build();
        if (!isLive) return;
        level.SizeChangeEvent += Build;
        Visibility.ChangeEvent += ShowLayers;
    }

    /// <summary>The cell at a point of the world, or null.</summary>
    public CellConfigData? Find(Vector2 world)
    {
        if (grid == null || level == null) return null;
        var area = grid.Lay();
        var at = (grid.ToLocal(world) - area.Min) / CellSize;
        var point = new Point((int)MathF.Floor(at.X), level.Grid.SizeY - 1 - (int)MathF.Floor(at.Y));
        return level.Grid.Exist(point) ? level.Grid[point] : null;
    }

    protected override void OnDestroyed() => Forget();

    void Forget()
    {
        if (level != null) level.SizeChangeEvent -= Build;
        Visibility.ChangeEvent -= ShowLayers;
    }

    /// <summary>Draws it anew, as large as its place allows.</summary>
    public void Build()
    {
        grid?.Destroy();
        grid = new("Grid", Object);
        var (room, cells) = (Object.Lay().Size, level!.Grid);
        CellSize = MathF.Min(MathF.Floor(MathF.Min(room.X / cells.SizeX, room.Y / cells.SizeY)), maxCellSize);
        grid.Lay().Size = new Vector2(cells.SizeX, cells.SizeY) * CellSize;
        var ground = Span("Ground");
        foreach (var point in cells.GetPoints()) Place<BgCellPanel>(ground, point).Initialize(level, point);
        foreach (var layer in Layers)
        {
            var view = Span($"{layer}");
            views[layer] = view.Add<Group>();
            foreach (var point in cells.GetPoints())
                if (isLive || cells[point].GetLayerData(layer) != null) Place<CellLayer>(view, point).Initialize(cells[point], layer, isLive);
        }
        ShowLayers();
    }

    /// <summary>Hidden layers still follow the level.</summary>
    void ShowLayers()
    {
        foreach (var (layer, view) in views)
        {
            view.IsInteractable = Visibility.IsVisible(layer);
            view.Alpha = view.IsInteractable ? 1 : 0;
        }
    }

    SceneObject Span(string name)
    {
        var made = new SceneObject(name, grid);
        made.Lay().Fill();
        return made;
    }

    T Place<T>(SceneObject parent, Point point) where T : Component, new()
    {
        var cell = new SceneObject("Cell", parent);
        var area = cell.Lay();
        area.AnchorMin = area.AnchorMax = new(0, 1);
        (area.Size, area.AnchoredPosition) = (new(CellSize), new Vector2(point.X + .5f, -point.Y - .5f) * CellSize);
        return cell.Add<T>();
    }
}
