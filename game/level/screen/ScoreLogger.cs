/// <summary>
/// A panel for the game's makers that lists what has scored, page by page; the first page holds the newest lines. At first it is hidden.
/// </summary>
public sealed class ScoreLogger : Component
{
    const int messagesOnPage = 10;

    /// <summary>Over the board and its screen.</summary>
    const int PanelOrder = 48;

    [Bind] readonly SceneObject panel = null!;
    [Bind] readonly Label text = null!;
    [Bind] readonly Button prevButton = null!, nextButton = null!;

    int page = 1;

    /// <summary>The panel of the level that is played, or null.</summary>
    public static ScoreLogger? Instance => Host.Current.Scene.Find<ScoreLogger>();

    static List<ScoreMessage> Messages => ScoreLog.Current.Messages;

    public static void SetVisibility(bool visible) => Instance?.Show(visible);

    public static void Clear()
    {
        Messages.Clear();
        SetVisibility(false);
    }

    public void PrevClicked() => Turn(1);

    public void NextClicked() => Turn(-1);

    protected override void OnCreated()
    {
        Object.GetOrAdd<Canvas>().Order = PanelOrder;
        prevButton.Clicked += PrevClicked;
        nextButton.Clicked += NextClicked;
        Show(false);
    }

    protected override void OnEnabled() => ScoreLog.Current.Changed += Draw;

    protected override void OnDisabled() => ScoreLog.Current.Changed -= Draw;

    void Show(bool visible)
    {
        (panel.IsOn, page) = (visible, 1);
        Draw();
    }

    void Turn(int pages)
    {
        page += pages;
        Draw();
    }

    void Draw()
    {
        if (!panel.IsOn) return;
        var end = Messages.Count - messagesOnPage * (page - 1);
        text.Text = string.Join('\n', Messages.Take(end).Skip(end - messagesOnPage));
        (prevButton.Object.IsOn, nextButton.Object.IsOn) = (end > messagesOnPage, page > 1);
    }
}
