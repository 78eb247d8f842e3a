using SkiaSharp;

namespace Core.UI;

/// <summary>The dusk between a dialog and what lies behind it, which also keeps touches from there. A click on it goes back.</summary>
public sealed class Shade : Component
{
    public const string Name = "Shade";

    const float Seconds = .2f;

    /// <summary>How far it reaches over the view's edges: farther than the widest window, also when the view grows or moves.</summary>
    const float Margin = 3500;

    public static readonly SKColor Dusk = new(0xFF2A1245);

    float dim;
    bool isShown = true;
    Box box = null!;

    public static void AddTo(SceneObject view, float dim)
    {
        var thing = new SceneObject(Name, view) { SiblingIndex = 0 };
        thing.Lay().Fill(-Margin, -Margin, -Margin, -Margin);
        var shade = thing.Add<Shade>();
        (shade.dim, shade.box) = (dim, thing.Add<Box>());
        (shade.box.Colour, shade.box.Alpha) = (Dusk, dim);
        thing.Add<Touchable>().Clicked += () => view.Get<BaseView>()?.GoBack();
    }

    /// <summary>Only the topmost dialog darkens what lies below; several shades would add up to night.</summary>
    public void Show(bool shown)
    {
        if (isShown == shown) return;
        isShown = shown;
        Object.Host.Tweens.KillOf(box);
        box.FadeTo(shown ? dim : 0, Seconds).InRealTime();
    }
}
