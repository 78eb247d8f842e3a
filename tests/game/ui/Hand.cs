using System.Numerics;

namespace Tests.Dialogs;

static class Hand
{
    /// <summary>Clicks the button of this name in the view on top, as soon as it can be used.</summary>
    public static void Press(this TestHost test, string name)
    {
        Button? button = null;
        test.Until(() => (button = UIManager.GetCurrentTopView()?.Object.AllBelow<Button>().Find(found => found.Object.Name == name)) is { IsUsable: true } && IsOpen(test, button), 30);
        test.Press(button!);
    }

    public static void Press(this TestHost test, Button button) => test.Tap(button.Object.Lay().WorldMiddle);

    public static void Tap(this TestHost test, Point cell) => test.Tap(App.Location!.Grid.GetElemSuperGlobalRect(cell).Position);

    /// <summary>Nothing lies over the button.</summary>
    static bool IsOpen(TestHost test, Button button) => test.Host.Pointer.Find(button.Object.Lay().WorldMiddle)?.FindAbove<Button>() == button;

    static void Tap(this TestHost test, Vector2 world)
    {
        var place = test.Host.Screen.ToWindow(world);
        test.Host.Input.MovePointer(place.X, place.Y);
        test.Host.Input.PressPointer();
        test.Steps(2);
        test.Host.Input.ReleasePointer();
        test.Steps(2);
    }
}
