namespace Redactor;

/// <summary>
/// What there is to choose lies below the field, or beside it where the window is wide enough; then the field takes the whole height.
/// </summary>
public sealed class WidePalette : Component
{
    const float FieldMargin = 16, LeastScale = .7f, MostScale = 1.4f;

    SceneObject field = null!;
    Action? fitted;
    Vector2 seen, below;
    float room;

    /// <param name="fieldArea">The place of the field, which ends above the palette.</param>
    /// <param name="onFit">Draws what lies in it as large as it fits now.</param>
    public void Initialize(SceneObject fieldArea, Action onFit)
    {
        (field, fitted) = (fieldArea, onFit);
        (below, room) = (Object.Lay().AnchoredPosition, field.Lay().OffsetMin.Y);
        Place();
    }

    protected override void OnUpdate()
    {
        if (fitted == null || seen == Object.Host.Screen.Window) return;
        Place();
        fitted();
    }

    void Place()
    {
        var screen = Object.Host.Screen;
        seen = screen.Window;
        var scale = Math.Min(MostScale, (screen.Whole.X - screen.Size.X) / Object.Lay().Size.X);
        var isBeside = scale >= LeastScale;
        var width = isBeside ? scale * Object.Lay().Size.X : 0;
        Object.Scale = new(isBeside ? scale : 1);
        Object.Lay().AnchoredPosition = isBeside ? new((screen.Size.X + width) / 2, screen.Size.Y / 2) : below;
        // The two stand in the middle together.
        Object.Parent!.Lay().AnchoredPosition = new(-width / 2, 0);
        field.Lay().OffsetMin = field.Lay().OffsetMin with { Y = isBeside ? FieldMargin : room };
    }
}
