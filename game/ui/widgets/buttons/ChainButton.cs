/*
 * Keeps a position in the list of pictures and draws the one it points to. A click goes through
 * the setter of Index, which stores and draws only a position within the list.
 */
namespace Core.UI;

/// <summary>Steps through a list of pictures, one a click, and begins again after the last.</summary>
public sealed class ChainButton : Component
{
    int index;

    public required IReadOnlyList<Picture> sprites { get; init; }

    [Spare] public int Index
    {
        get => index;
        set
        {
            if (value < 0 || value >= sprites.Count) Log.Error("Wrong range");
            else ApplySprite(index = value);
        }
    }

    public void ApplySprite(int number) => Object.GetOrAdd<Sprite>().Picture = sprites[number];

    /// <summary>
    /// With three pictures, 2 is followed by 3 % 3 = 0.
    /// </summary>
    public void OnClick() => Index = (index + 1) % sprites.Count;

    protected override void OnCreated() => ApplySprite(0);

    protected override void OnEnabled() => Object.GetOrAdd<Button>().Clicked += OnClick;

    protected override void OnDisabled() => Object.GetOrAdd<Button>().Clicked -= OnClick;
}
