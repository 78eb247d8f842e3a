namespace Tests.Dialogs;

static class Hand
{
    /// <summary>Clicks the button of this name in the view on top, as soon as it can be used.</summary>
    public static void Press(this TestHost test, string name)
    {
        Button? button = null;
        test.Until(() =>
        {
            button = UIManager.GetCurrentTopView()?.Object.AllBelow<Button>().Find(found => found.Object.Name == name);
            return button is { IsUsable: true } && IsOpen(test, button);
        }, 30);
        test.Press(button!);
    }

    public static void Press(this TestHost test, Button button) => test.Tap(button.Object.Lay().WorldMiddle);

    public static void Tap(this TestHost test, Point cell) => test.Tap(App.Location!.Grid.GetElemSuperGlobalRect(cell).Position);

    /// <summary>Clicks on the dusk below a dialog.</summary>
    public static void ClickBeside(this TestHost test) => test.Tap(new Vector2(0, 60 - test.Host.Screen.Size.Y / 2));

    /// <summary>Clicks once more where the pointer is, without looking.</summary>
    public static void ClickAgain(this TestHost test)
    {
        test.Host.Input.PressPointer();
        test.Host.Input.ReleasePointer();
        test.Steps(2);
    }

    /// <summary>Nothing lies over the button.</summary>
    static bool IsOpen(TestHost test, Button button) => test.Host.Pointer.Find(button.Object.Lay().WorldMiddle)?.FindAbove<Button>() == button;

    static void Tap(this TestHost test, Vector2 world)
    {
        var place = test.Host.Screen.ToWindow(world);
        test.Host.Input.MovePointer(place.X, place.Y);
        test.Steps();
        test.Until(() => test.Host.Pointer.IsAimed);
        test.Host.Input.PressPointer();
        test.Steps(2);
        test.Host.Input.ReleasePointer();
        test.Steps(2);
    }
}
