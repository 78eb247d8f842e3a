namespace Redactor;

/// <summary>Puts a basket where treasures end that fall through the cell.</summary>
public sealed class DropDownClocumnBasketTool() : BaseTool(ElementType.DropDownColumnBasket)
{
    protected override void OnApply()
    {
        var here = FindCell();
        var gravity = App.Redactor.Models.ActiveLevel.GravityDirection;
        var line = gravity is GravityDirection.Left or GravityDirection.Right ? Grid.GetRow(here.Y) : Grid.GetColumn(here.X);
        if (gravity is GravityDirection.Right or GravityDirection.Down) line.Reverse();
        line.Find(static cell => cell.Type == CellType.Normal)?.SetLayerData(Layer.Fore, new() { Element = ElementType.DropDownColumnBasket });
    }
}
