namespace Loc.View.Elements;

/// <summary>Draws a section of pipe under the board, and its mouths in the open cells beside it.</summary>
public sealed class PipeERenderer : ERenderer
{
    readonly List<Sprite> connectors = [];

    /// <param name="mouths">The sides on which the pipe opens.</param>
    public void Show(PipeSpriteType shape, List<Directions> mouths)
    {
        var isStraight = shape is PipeSpriteType.STRAIGHT_VERTICAL or PipeSpriteType.STRAIGHT_HORIZONTAL;
        ShowSprite((int)(isStraight ? PipeSpriteType.STRAIGHT : shape));
        Picture.Rotation = shape == PipeSpriteType.STRAIGHT_HORIZONTAL ? -90 : 0;
        foreach (var side in mouths) AddConnector(side);
        SetOrder(SortingOrder);
    }

    protected override bool StandsApart => true;

    protected override void SetOrder(int order)
    {
        var (under, over) = (SortingHelper.GetSortingOrder(Layer.SecondBack, -4), SortingHelper.GetSortingOrder(Layer.SecondBack, -1));
        Sprite.Order = under;
        foreach (var connector in connectors) connector.Order = over;
    }

    /// <summary>A mouth hangs from the upper edge of its cell when the pipe ends above it.</summary>
    void AddConnector(Directions side)
    {
        var mouth = new SceneObject("Mouth", Object)
        {
            Position = DirectionsConfig.GetDirection(side).ToVector(),
            Rotation = ETweener.GetRotationByDirection(DirectionsConfig.GetOpposite(side)),
        }.Add<Sprite>();
        mouth.Name = Host.One<SpritesPool>().GetElementSprite(ElementType.Pipe, (int)PipeSpriteType.CONNECTOR);
        connectors.Add(mouth);
    }
}
