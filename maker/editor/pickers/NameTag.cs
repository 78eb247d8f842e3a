namespace Redactor;

/// <summary>Says what the pointer is over, where there are only pictures to choose from.</summary>
public sealed class NameTag : Component
{
    const float Above = 76, Padding = 28;

    SceneObject? named;

    [Bind] readonly Label nameText = null!;

    /// <summary>The tag of the screen that is open.</summary>
    static NameTag? Current => App.Redactor.Controllers.Tools.NameTag;

    public static void Give(Button button, ElementType type)
    {
        button.Entered += () => Current?.Show(button.Object, App.Redactor.Models.Global.GetLabel(type));
        button.Exited += () => Current?.Hide(button.Object);
    }

    void Show(SceneObject thing, string name)
    {
        (named, nameText.Text, Object.IsOn) = (thing, name, true);
        Object.Lay().Size = new(nameText.NaturalSize().X + 2 * Padding, Object.Lay().Size.Y);
        Object.WorldPosition = thing.ToWorld(new(0, Above));
    }

    /// <summary>The pointer may be over the next one already.</summary>
    void Hide(SceneObject thing)
    {
        if (named == thing) Object.IsOn = false;
    }
}
