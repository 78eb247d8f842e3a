/*
 * Holds the tapped piece and a frame that pops in around its cell. Call SetPosition before
 * switching IsActive on, because the start animates the piece stored there. Switching off hides
 * the frame and clears that piece.
 */
namespace Loc.View;

/// <summary>The frame behind the piece that the player has tapped.</summary>
public sealed class CellSelectorView : LocContextBehaviour
{
    /// <summary>The frame closes in on the piece from outside.</summary>
    const float StartSize = 1.5f, StartTime = .22f;

    Sprite spriteRenderer = null!;

    public Element? SelectedElement { get; private set; }

    /// <summary>Switching it off forgets the piece.</summary>
    public bool IsActive
    {
        set
        {
            // Tapping again quickly must not leave an older scale or fade running against the new
            // one.
            Object.Host.Tweens.KillOf(Object);
            Object.IsOn = value;
            if (value) Start();
            else SelectedElement = null;
        }
    }

    public void SetPosition(Element element)
    {
        SelectedElement = element;
        Object.Position = element.Point.ToVector();
    }

    public void TryAnimateElement()
    {
        // Does nothing when no piece is selected or when its tweener reports the hint as played.
        if (SelectedElement is { Tweener.HintPlayed: false } element) element.Tweener.AnimateSelect();
    }

    protected override void OnCreated()
    {
        spriteRenderer = Object.Add<Sprite>();
        (spriteRenderer.Name, spriteRenderer.Order) = ("specials/select", SortingHelper.GetSortingOrder(Layer.Match, -1));
    }

    void Start()
    {
        Object.Scale = new(StartSize);
        Object.ScaleTo(1, StartTime).Eased(Ease.OutBack);
        // Fully opaque after .11 seconds, halfway through the shrinking.
        Object.Host.Tweens.Number(0, 1, StartTime / 2, alpha => spriteRenderer.Alpha = alpha, Object);
        TryAnimateElement();
    }
}
