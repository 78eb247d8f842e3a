namespace Redactor;

/// <summary>Stands for one thing that a level may ask for. It knows nothing of the level, and only says when the maker has changed it.</summary>
public abstract class BaseTaskPanel : Component
{
    [Bind] readonly Sprite icon = null!;

    public event Action? OnValueChange;

    protected Sprite Icon => icon;

    protected void DispatchChange() => OnValueChange?.Invoke();

    protected void ShowIcon(ElementType type, int color = 0, bool isRandom = false) => icon.Name = App.Redactor.Controllers.Sprites.GetSprite(type, color, isRandom);
}
