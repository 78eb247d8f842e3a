namespace Core.UI;

/// <summary>Changes between two pictures with every click.</summary>
public sealed class SpriteSwitcher : Component
{
    bool isOn = true;

    public required Picture onSprite { get; init; }
    public required Picture offSprite { get; init; }

    /// <summary>The picture follows with the next change.</summary>
    [Spare] public void On() => isOn = true;

    [Spare] public void Off() => isOn = false;

    public void ChangeSprite() => Object.GetOrAdd<Sprite>().Picture = isOn ? onSprite : offSprite;

    protected override void OnCreated() => Object.GetOrAdd<Button>().Clicked += () =>
    {
        isOn = !isOn;
        ChangeSprite();
    };
}
