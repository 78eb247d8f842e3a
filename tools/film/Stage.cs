using SkiaSharp;

namespace FilmTool;

/// <summary>The whole game in one level, and a hand that plays it.</summary>
sealed class Stage : Play
{
    bool hasOpened;

    public Stage(int level, Camera camera) : base(camera)
    {
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[level - 1]);
    }

    static Location Level => App.Location ?? throw new ArgumentException("The level is over.");

    public override void Do(string[] words)
    {
        // Who rolls the camera first sees how the level opens.
        if (!hasOpened && words[0] is not ("film" or "window"))
        {
            // The goals are read first, and then fly to their places.
            Until(static () => App.Location is { State: LocState.Play } level && !level.Queue.IsQueueBusy()
                && UIManager.ScreenManager.CurrentScreen is LocationScreen { GoalPanel.IsTaking: false });
            hasOpened = true;
        }
        switch (words[0])
        {
            case "rest": Rest(); break;
            case "tap": Touch(Cell(words, 1), Vector2.Zero); break;
            case "swipe": Touch(Cell(words, 1), DirectionsConfig.GetDirection(Enum.Parse<Directions>(words[3], ignoreCase: true)).ToVector()); break;
            case "hint" when Level.Core.FindHint() is { } hint: Touch(hint.CorrectElement.Point,
                (hint.WrongElement.Point - hint.CorrectElement.Point).ToVector()); break;
            case "put": Level.ConvertCell(Cell(words, 1), Enum.Parse<ElementType>(words[3]), words.Length > 4 ? (int)Number(words[4]) : 0); break;
            case "win": Level.CompletedMode(); break;
            default: base.Do(words); break;
        }
    }

    protected override SKRect? Frame(string[] words) => Around(Cell(words, 2), Cell(words, 4));

    static Point Cell(string[] words, int at) => new((int)Number(words[at]), (int)Number(words[at + 1]));

    static Vector2 Place(Vector2 onBoard) => Host.Current.Screen.ToWindow(Level.View.ElementsPool.Container.ToWorld(onBoard));

    static SKRect Around(Point first, Point last)
    {
        var half = new Vector2(LocConfig.CellSize / 2f);
        var (low, high) = (Place(first.ToVector() - half), Place(last.ToVector() + half));
        return new(low.X, high.Y, high.X, low.Y);
    }

    /// <summary>As fast as a hand: a swipe takes a tenth of a second.</summary>
    void Touch(Point cell, Vector2 way)
    {
        const int Steps = 6;
        Move(cell.ToVector());
        Host.Input.PressPointer();
        Camera.Step();
        for (var i = 1; i <= Steps && way != Vector2.Zero; i++) Move(cell.ToVector() + way * i / Steps);
        Host.Input.ReleasePointer();
        Camera.Step();
    }

    void Move(Vector2 onBoard)
    {
        var place = Place(onBoard);
        Host.Input.MovePointer(place.X, place.Y);
        Camera.Step();
    }

    /// <summary>Between two parts of a turn the board may look quiet for a moment.</summary>
    void Rest()
    {
        const int Moment = 10;
        var quiet = 0;
        Until(() => (quiet = Level.Queue.IsQueueBusy() || Level.View.MovingElements.Count > 0 ? 0 : quiet + 1) > Moment);
    }
}
