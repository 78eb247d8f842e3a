namespace Loc.View.Elements;

/// <summary>Draws a piece that shows its hit points one by one.</summary>
public sealed class CountERenderer : ERenderer
{
    /// <summary>The shots that a shooter has left burn around its rim.</summary>
    public static readonly CountMarks Lamps = new(
        "specials/static-shooter-lamp-on", "specials/static-shooter-lamp-off",
        [new(26, 53), new(53, 26), new(53, -26), new(26, -53), new(-26, -53), new(-53, -26), new(-53, 26), new(-26, 53)]);

    /// <summary>The sweets that are left in a basket.</summary>
    public static readonly CountMarks Sweets = new(
        "blockers/basket-sweet", null,
        [new(-74, 74), new(0, 74), new(74, 74), new(-74, 0), new(74, 0), new(-74, -74), new(0, -74), new(74, -74)], Size: 80);

    readonly List<Sprite> shown = [];

    public CountMarks Marks { get; set; } = null!;

    public override void UpdateHp()
    {
        if (!Added) return;
        var hp = Element.Armor?.Hp ?? 0;
        if (shown.Count == 0 && hp > 0) MakeMarks();
        for (var i = 0; i < shown.Count; i++)
        {
            shown[i].Name = i < hp ? Marks.Full : Marks.Empty;
            shown[i].IsVisible = shown[i].Name != null;
        }
    }

    protected override void SetOrder(int order)
    {
        base.SetOrder(order);
        foreach (var mark in shown) mark.Order = order;
    }

    void MakeMarks()
    {
        foreach (var place in Marks.Places)
        {
            var mark = new SceneObject("Mark", Picture) { Position = place }.Add<Sprite>();
            (mark.Order, mark.Size) = (SortingOrder, Marks.Size is { } size ? new Vector2(size) : null);
            shown.Add(mark);
        }
    }
}
