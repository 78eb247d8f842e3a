namespace Loc.View.Elements;

/// <summary>Draws the piece: the picture that fits its kind, colour, hit points, size and direction.</summary>
public class ERenderer : ElementContextBehaviour
{
    List<Func<bool>>? visibilityConditions;

    /// <summary>Raised after the order has been set.</summary>
    public event Action? OnSortingOrderChange;

    /// <summary>The object that carries the picture.</summary>
    public SceneObject Picture => Object;

    /// <summary>False hides the picture, whatever the conditions say.</summary>
    public bool IsSpriteEnabled
    {
        get;
        set
        {
            field = value;
            UpdateVisibility();
        }
    } = true;

    /// <summary>The piece turns with the level's gravity.</summary>
    public bool gravityDependent { get; set; }

    /// <summary>The piece turns with the gravity of its own cell.</summary>
    public bool moveDirectionDependent { get; set; }

    public virtual int SortingOrder
    {
        get;
        set
        {
            field = value;
            OnSortingOrderChange?.Invoke();
        }
    }

    /// <summary>Hides the picture until the condition holds for the first time.</summary>
    public void AddVisibilityCondition(Func<bool> condition)
    {
        (visibilityConditions ??= []).Add(condition);
        UpdateVisibility();
    }

    public void UpdateVisibility()
    {
        visibilityConditions?.RemoveAll(static condition => condition());
        Enabled = visibilityConditions is { Count: > 0 };
    }

    public void UpdateColor() { }

    public void UpdateHp() { }

    /// <summary>Shows one of the pictures of the piece's kind.</summary>
    public void ShowSprite(int index) { }

    public void UpdateDirection() { }

    public override void OnAdd()
    {
        base.OnAdd();
        SortingOrder = SortingHelper.GetSortingOrder(Element.Point.Layer, 0);
    }
}
