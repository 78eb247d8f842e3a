namespace Loc.Bot;

/// <summary>
/// A hand without sense: it clicks and drags anywhere at any moment, looks away in the middle, and pulls at the window. When it is asked to, it
/// plays on like any player, and that must always be possible.
/// </summary>
sealed class Wanderer(Host host, int seed) : Clicker(host, seed)
{
    const int LongestRest = 40;

    static readonly (int Width, int Height)[] windows = [(720, 1280), (1280, 720), (1000, 1000), (400, 900)];

    int actsLeft;

    /// <summary>Does so many things.</summary>
    public void Wander(int acts)
    {
        for (actsLeft = acts; actsLeft > 0;) Step();
    }

    /// <summary>Plays until a piece has been swapped or a level has been lost, or the player has lost his patience; then it returns false.</summary>
    public bool PlaysOn(float patience)
    {
        var (end, goesOn) = (Host.Clock.RealTime + patience, false);
        Swapped += Note;
        while (!goesOn && Host.Clock.RealTime < end)
        {
            Step();
            // Some random boards have no move at all.
            goesOn |= UIManager.DialogManager.TopDialog is FailLevelDialog;
        }
        Swapped -= Note;
        return goesOn;

        void Note() => goesOn = true;
    }

    protected override void Act(BaseDialog? dialog)
    {
        if (actsLeft == 0)
        {
            // Whoever has taken up a booster looks for a piece that it can be used on.
            if (dialog is UseBoosterDialog) Click(Place(AnyCell(App.Location!.Grid)));
            else base.Act(dialog);
            return;
        }
        actsLeft--;
        switch (Choice.Next(20))
        {
            case < 5: base.Act(dialog); break;
            case < 8: PressAny(); break;
            case < 14: Drag(); break;
            case < 16: Click(Anywhere()); break;
            case 16: Strike(Keys.Escape); break;
            case 17: LookAway(); break;
            case 18: Resize(); break;
            default: break;
        }
        Rest(Choice.Next(LongestRest) * Clock.Step);
    }

    /// <summary>The way back to the next level after the map has been pulled anywhere.</summary>
    protected override Button? Choose(BaseView view)
    {
        var button = base.Choose(view);
        if (button != null || view is not LevelMapScreen map
            || map.LevelsMap.GetLevel(App.Models.MapProgressManager.MaxDoneLevel + 1) is not { } level)
            return button;
        Point(Vector2.Zero);
        Host.Input.TurnWheel(0, Math.Sign(level.Object.WorldPosition.Y));
        return null;
    }

    void PressAny()
    {
        if (UIManager.GetCurrentTopView() is { } view && Open(view) is { Count: > 0 } buttons) Press(buttons[Choice.Next(buttons.Count)]);
    }

    /// <summary>From a cell of the board to the next, or from anywhere to anywhere. Now and then the hand stays where it is for a while.</summary>
    void Drag()
    {
        var (from, to) = (Anywhere(), Anywhere());
        if (App.Location is { State: not LocState.Assign, Grid: { } grid } && Choice.Next(8) > 0)
        {
            var cell = AnyCell(grid);
            (from, to) = (Place(cell), Place(cell + DirectionsConfig.GetDirection((Directions)Choice.Next(4))));
        }
        Point(from);
        Host.Input.PressPointer();
        Host.Step();
        Point(to);
        for (var steps = Choice.Next(8) == 0 ? Choice.Next(LongestRest) : 1; steps > 0; steps--) Host.Step();
        Host.Input.ReleasePointer();
        Host.Step();
    }

    void Strike(string key)
    {
        Host.Input.PressKey(key);
        Host.Step();
        Host.Input.ReleaseKey(key);
        Host.Step();
    }

    /// <summary>Another program comes to the front.</summary>
    void LookAway()
    {
        Host.Focus(false);
        Host.Pause(true);
        for (var steps = Choice.Next(LongestRest); steps > 0; steps--) Host.Step();
        Host.Pause(false);
        Host.Focus(true);
    }

    void Resize()
    {
        var (width, height) = windows[Choice.Next(windows.Length)];
        Host.Screen.Resize(width, height);
    }

    Point AnyCell(LocationGrid grid) => new(Choice.Next(grid.SizeX), Choice.Next(grid.SizeY));

    Vector2 Anywhere() => Host.Screen.ToWorld(new(Choice.Next((int)Host.Screen.Window.X), Choice.Next((int)Host.Screen.Window.Y)));
}
