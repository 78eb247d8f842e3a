using SkiaSharp;

namespace Redactor;

/// <summary>Draws what stands on one layer of a cell, with its hit points, or with what a random element may become.</summary>
public sealed class CellLayer : Component
{
    const string More = "interface/icon-settings";
    const int MostProbabilities = 4;
    const float Quarter = -90, Margin = .04f;

    static readonly TextStyle Count = TextStyle.Of("number");

    CellConfigData? cell;
    Layer layer;
    bool isLive;
    SceneObject? shown;
    LayerConfigData? drawn;

    static SpritesController Sprites => App.Redactor.Controllers.Sprites;

    /// <param name="canChange">The maker works on the level, and doesn't only look at it.</param>
    public void Initialize(CellConfigData data, Layer of, bool canChange)
    {
        (cell, layer, isLive) = (data, of, canChange);
        cell.ChangeLayersEvent += UpdateView;
        UpdateView();
    }

    protected override void OnDestroyed()
    {
        if (cell != null) cell.ChangeLayersEvent -= UpdateView;
    }

    void UpdateView()
    {
        var data = cell!.GetLayerData(layer);
        if (data == drawn) return;
        drawn = data;
        shown?.Destroy();
        if (data == null) return;
        shown = new("Element", Object);
        shown.Lay().Fill();
        DrawElement(data);
        if (data.Element == ElementType.Random)
        {
            DrawProbabilities(data.Probabilities);
            if (isLive) Draw(More, new(.62f, 0), new(1, .38f)).Add<Button>().Clicked += OnClickMore;
        }
        if (data.Hp > 1) DrawCount(data.Hp);
    }

    /// <summary>A large element reaches to the right and down from its cell, also when it lies on its side.</summary>
    void DrawElement(LayerConfigData data)
    {
        var size = ComplexElementHelper.SizeOfComplexElement(data.ComplexElementType, data.Direction, ignoreRotetion: true);
        var (width, height) = ((float)size.X, (float)size.Y);
        // A basket at the end of a column hangs below the sweet.
        var top = data.Element == ElementType.DropDownColumnBasket ? .5f : 1 - Margin;
        var image = Draw(Sprites.GetSprite(data), new(Margin, 1 - height + Margin), new(width - Margin, top));
        image.Lay().Pivot = data.Direction switch
        {
            Directions.Right => new(height * .5f / width, .5f),
            Directions.Left => new(.5f, 1 - width * .5f / height),
            _ => new(.5f),
        };
        image.Rotation = data.Element == ElementType.Gravitation ? ETweener.GetRotationByGravity(data.Gravity) : Quarter * (int)data.Direction;
    }

    void DrawProbabilities(Dictionary<ElementType, int> probabilities)
    {
        var kinds = probabilities.Where(static pair => pair.Value > 0).OrderByDescending(static pair => pair.Value).Take(MostProbabilities).ToList();
        for (var i = 0; i < kinds.Count; i++)
        {
            var corner = new Vector2(i % 2, 1 - i / 2) / 2;
            Draw(Sprites.GetSprite(kinds[i].Key), corner, corner + new Vector2(.5f));
        }
    }

    /// <summary>Asks what this surprise may become, for it alone.</summary>
    void OnClickMore()
    {
        var dialog = UIManager.OpenDialog<RandomRedactorDialog>();
        dialog.Initialize(drawn!.Probabilities);
        dialog.OnSelectEvent += weights => new RandomElementTool(weights).Apply(cell!);
    }

    void DrawCount(int hp)
    {
        var label = new SceneObject("Count", shown);
        var area = label.Lay();
        (area.AnchorMin, area.AnchorMax, area.SizeDelta) = (new(.5f, 0), new(1, .45f), Vector2.Zero);
        var text = label.Add<Label>();
        (text.Style, text.Align, text.Text) = (Count, SKTextAlign.Right, $"{hp}");
    }

    SceneObject Draw(string? picture, Vector2 from, Vector2 to)
    {
        var image = new SceneObject("Image", shown);
        var area = image.Lay();
        (area.AnchorMin, area.AnchorMax, area.SizeDelta) = (from, to, Vector2.Zero);
        image.Add<Sprite>().Name = picture;
        return image;
    }
}
