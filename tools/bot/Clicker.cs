namespace Loc.Bot;

/// <summary>
/// Plays the whole game with nothing but a pointer: clicks on whatever leads on, and swaps pieces as soon as the board allows it. Others have
/// habits of their own.
/// </summary>
public class Clicker(Host host, int seed = 1)
{
    /// <summary>Steps between two clicks of an impatient hand.</summary>
    const int Pause = 12;

    /// <summary>What leads on, the best first. Any other button will do where a dialog has none of them.</summary>
    static readonly string[] ways =
        ["playButton", "nextButton", "retryButton", "tapToContinueButton", "buttonShuffle", "buttonCollect", "exitButton", "buttonExit",
            "closeButton"];

    long restsUntil;

    /// <summary>Told of each button as it is pressed.</summary>
    public event Action<Button>? Pressed;

    /// <summary>Told of each swap, as the piece is let go.</summary>
    public event Action? Swapped;

    protected Host Host => host;

    protected Random Choice { get; } = new(seed);

    /// <summary>The board waits for a move.</summary>
    public static bool IsBoardFree =>
        App.Location is { State: LocState.Play, Model.Completion.IsOver: false, Queue.Count: 0 }
            && UIManager.ScreenManager.CurrentScreen is LocationScreen { Phase: ViewPhase.Shown };

    public void Step()
    {
        host.Step();
        if (host.Clock.Steps >= restsUntil) Act(UIManager.DialogManager.TopDialog);
    }

    protected virtual void Act(BaseDialog? dialog)
    {
        if (dialog is TipsDialog { Phase: ViewPhase.Shown, ContextData.MovingPoints: [var from, var to, ..] }) Swap(from, to);
        else if (dialog == null && IsBoardFree) Move(App.Location!);
        else if (UIManager.GetCurrentTopView() is { buttonsEnabled: true } view && Choose(view) is { } button) Press(button);
        else if (dialog != null || App.Location is { State: LocState.CompletedMode }) Click(Vector2.Zero);
    }

    /// <summary>The button of the view that leads on, if there is one now.</summary>
    protected virtual Button? Choose(BaseView view)
    {
        if (view is LevelMapScreen map) return Find(map, App.Models.MapProgressManager.MaxDoneLevel + 1);
        var buttons = Open(view);
        if (view is LocationScreen) return buttons.Find(static button => button.Object.Name == "skipPrecompleteButton");
        // A lesson on the map points at a button that is not its own.
        if (buttons.Count == 0 && UIManager.ScreenManager.CurrentScreen is LevelMapScreen below) buttons = Open(below);
        return Find(buttons, ways) ?? (buttons.Count == 0 ? null : buttons[Choice.Next(buttons.Count)]);
    }

    protected virtual void Move(Location level)
    {
        var moves = level.Core.FindAllHints();
        if (moves.Count == 0) return;
        var move = Choose(moves);
        Swap(move.CorrectElement.Point, move.WrongElement.Point);
    }

    protected virtual HintData Choose(List<HintData> moves)
    {
        var sight = new MoveSight();
        sight.Read();
        return moves.MaxBy(sight.Judge)!;
    }

    protected void Rest(float seconds) => restsUntil = host.Clock.Steps + (long)(seconds * Clock.StepsPerSecond);

    /// <summary>The first of these names that one of the buttons has.</summary>
    protected static Button? Find(List<Button> buttons, params string[] names) =>
        names.Select(name => buttons.Find(button => button.Object.Name == name)).FirstOrDefault(static button => button != null);

    /// <summary>The button of a level, if it can be seen and pressed.</summary>
    protected static Button? Find(LevelMapScreen map, int level) =>
        map.LevelsMap.GetLevel(level)?.Object.Get<Button>() is { } button && IsOpen(button) ? button : null;

    /// <summary>All buttons that can be used now.</summary>
    protected static List<Button> Open(BaseView view) => view.Object.AllBelow<Button>().FindAll(IsOpen);

    /// <summary>Nothing lies over the button.</summary>
    protected static bool IsOpen(Button button) =>
        button.IsUsable && Host.Current.Pointer.Find(button.Object.Lay().WorldMiddle)?.FindAbove<Button>() == button;

    protected void Press(Button button)
    {
        Pressed?.Invoke(button);
        Click(button.Object.Lay().WorldMiddle);
    }

    protected void Click(Vector2 world)
    {
        Point(world);
        host.Input.PressPointer();
        host.Step();
        host.Input.ReleasePointer();
        host.Step();
        restsUntil = host.Clock.Steps + Pause;
    }

    protected static Vector2 Place(Point cell) => App.Location!.Grid.GetElemSuperGlobalRect(cell).Position;

    void Swap(Point from, Point to)
    {
        Point(Place(from));
        host.Input.PressPointer();
        host.Step();
        Point(Place(to));
        host.Step();
        host.Input.ReleasePointer();
        Swapped?.Invoke();
        host.Step();
    }

    protected void Point(Vector2 world)
    {
        var pixel = host.Screen.ToWindow(world);
        host.Input.MovePointer(pixel.X, pixel.Y);
    }
}
