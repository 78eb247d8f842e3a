using SkiaSharp;

namespace Core.UI;

/// <summary>The dusk between a view and what lies behind it, which also keeps touches from there.</summary>
public sealed class Shade : Component
{
    const string Name = "Shade";

    /// <summary>How far it reaches over the view's edges: farther than the widest window, also when the view grows or moves.</summary>
    const float Margin = 3500;

    public static readonly SKColor Dusk = new(0xFF2A1245);

    public float Dim { get; private set; }

    /// <summary>Lets what lies behind come to light while the view is still there.</summary>
    public void Lift()
    {
        Dim = 0;
        UIManager.UpdateActive();
    }

    public static Shade? Of(BaseView view) => view.Object.Child(Name)?.Get<Shade>();

    public static void AddTo(SceneObject view, float dim)
    {
        var thing = new SceneObject(Name, view) { SiblingIndex = 0 };
        Spread(thing);
        thing.Add<Shade>().Dim = dim;
        var box = thing.Add<Box>();
        (box.Colour, box.Alpha) = (Dusk, dim);
        thing.Add<Touchable>().Clicked += () => view.Get<BaseView>()?.ClickBeside();
    }

    /// <summary>Leaves the darkening to the one <see cref="Backdrop"/> that all dialogs share; several shades would add up to night.</summary>
    internal void Lend() => Object.Get<Box>()!.Alpha = 0;

    internal static void Spread(SceneObject thing) => thing.Lay().Fill(-Margin, -Margin, -Margin, -Margin);
}
