namespace Loc.View.Elements;

/// <summary>Draws a treasure on its velvet, which stays in the ground when the treasure flies to its goal.</summary>
public sealed class TreasureERenderer : ERenderer
{
    static readonly string[] Velvets = ["blockers/velvet-1x1", "blockers/velvet-1x2", "blockers/velvet-2x2", "blockers/velvet-2x3"];

    Sprite? velvet;

    public override void UpdateSize()
    {
        base.UpdateSize();
        if (Element.Sizer is not { ComplexElementType: not ComplexElementType.NULL and var size }) return;
        velvet ??= new SceneObject("Velvet", Picture).Add<Sprite>();
        velvet.Name = Velvets[(int)size - 1];
        velvet.Order = SortingOrder - 1;
    }

    protected override void SetOrder(int order)
    {
        base.SetOrder(order);
        velvet?.Order = order - 1;
    }
}
