namespace Redactor;

/// <summary>Stands for one thing that a level may ask for. It knows nothing of the level, and only says when the maker has changed it.</summary>
public abstract class BaseTaskPanel : Component
{
    bool isFilling;

    [Bind] readonly Sprite icon = null!;

    public event Action? OnValueChange;

    protected Sprite Icon => icon;

    protected void DispatchChange()
    {
        if (!isFilling) OnValueChange.SafeInvoke();
    }

    /// <summary>Shows what the level says, which is no change of the maker's.</summary>
    protected void Fill(Action show)
    {
        isFilling = true;
        show();
        isFilling = false;
    }

    protected void ShowIcon(ElementType type, int color = 0, bool isRandom = false) => ShowIcon(icon, type, color, isRandom);

    protected static void ShowIcon(Sprite icon, ElementType type, int color = 0, bool isRandom = false) =>
        icon.Name = App.Redactor.Controllers.Sprites.GetSprite(type, color, isRandom);
}
