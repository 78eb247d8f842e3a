namespace Loc.View;

/// <summary>Marks the piece that the player has tapped.</summary>
public sealed class CellSelectorView : LocContextBehaviour
{
    public Element? SelectedElement { get; private set; }

    /// <summary>Switching it off forgets the piece.</summary>
    public bool IsActive
    {
        set
        {
            Object.IsOn = value;
            if (!value) SelectedElement = null;
            else if (SelectedElement is { Tweener.HintPlayed: false }) SelectedElement.Tweener.AnimateSelect();
        }
    }

    public void SetPosition(Element element)
    {
        SelectedElement = element;
        Object.Position = element.Point.ToVector();
    }
}
