using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Shows the chosen one of several options on the object "text" below it, and all of them in a list while it is open.</summary>
public sealed class DropDown : Control
{
    /// <summary>Over everything that a view may hold.</summary>
    const int ListOrder = 30000;

    readonly List<string> options = [];
    SceneObject? list;
    int chosen;

    /// <summary>Raised for every change, also when code makes it.</summary>
    public event Action<int>? Changed;

    /// <summary>The index of the option that is shown.</summary>
    public int Chosen
    {
        get => chosen;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
            if (chosen == value) return;
            chosen = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public string Text => options.ElementAtOrDefault(chosen) ?? "";

    public bool IsOpen => list.Exists();

    public void Add(params IEnumerable<string> more)
    {
        options.AddRange(more);
        Show();
    }

    protected internal override void OnCreated() => Show();

    protected override void Use()
    {
        if (IsOpen) Close();
        else Open();
    }

    void Open()
    {
        list = new SceneObject("List", Object);
        list.Lay().Fill();
        var canvas = list.Add<Canvas>();
        (canvas.Layer, canvas.Order) = (Layers.UIEffects, ListOrder);

        // A click beside the list closes it.
        var ground = new SceneObject("Ground", list);
        ground.Lay().Size = Object.Host.Screen.Size * 4;
        ground.Add<Touchable>().Clicked += Close;

        var rows = new SceneObject("Rows", list);
        var (area, own) = (rows.Lay(), Object.Lay().Size);
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (new(.5f, 0), new(.5f, 0), new(.5f, 1));
        area.Size = own with { Y = own.Y * options.Count };
        rows.Add<Line>().IsColumn = true;
        for (var i = 0; i < options.Count; i++) AddRow(rows, i, own);
    }

    void AddRow(SceneObject rows, int index, Vector2 size)
    {
        var row = new SceneObject(options[index], rows);
        row.Lay().Size = size;
        row.Add<Box>().Colour = index == chosen ? new SKColor(0xFFEFCF9A) : new SKColor(0xFFFFFAEC);
        row.Add<Button>().Clicked += () =>
        {
            Close();
            Chosen = index;
        };
        var text = new SceneObject("text", row);
        text.Lay().Fill(20, 4, 20, 4);
        text.Add<Label>().Text = options[index];
    }

    void Close() => list?.Destroy();

    void Show()
    {
        if (Object?.Child("text")?.Get<Label>() is { } label) label.Text = Text;
    }
}
