/// <summary>Tells the server how far new players come: each moment on the way into the game has a number, and only a higher one counts.</summary>
public sealed class InitialStepController
{
    static readonly int[] LevelStart = [200, 300, 400, 410, 420];
    static readonly int[] TutorialSwipe = [202];
    static readonly int[] ScreenTap = [205];
    static readonly int[] TutorialSkip = [207];
    static readonly int[] TutorialFinish = [0, 310];
    static readonly int[] MakeOwnMove = [220, 320];
    static readonly int[] LevelWin = [230, 330];
    static readonly int[] LevelCompleteDialog = [240, 340];

    /// <summary>How far the server's settings have come. They are often here before the server has made the player.</summary>
    decimal configStep;

    public void Init()
    {
        App.Models.ResolverGDPR.OnAcceptPP += () => Send(100);
        OrvaneMain.Instance.NewPlayerCreated += () => Send(Math.Max(110, configStep));
    }

    public void OnConfigReceived() => SendWithPlayer(115);

    public void OnConfigProcessed() => SendWithPlayer(118);

    public void OnConsentPolicyOpened() => Send(119.1m);

    public void OnConsent(bool isPersonal) => Send(isPersonal ? 119.3m : 119.2m);

    public void OnButtonPlay() => Send(120);

    public void OnPrehistoryStarted() => Send(130);

    public void OnPrehistoryFinished() => Send(140);

    public void OnPrehistoryClosed() => Send(150);

    public void OnLevelStart(int level) => Send(LevelStart, level);

    public void OnTutorialSwipe(int level) => Send(TutorialSwipe, level);

    public void OnScreenTap(int level) => Send(ScreenTap, level);

    public void OnTutorialSkip(int level) => Send(TutorialSkip, level);

    public void OnTutorialFinish(int level) => Send(TutorialFinish, level);

    public void OnMakeOwnMove(int level) => Send(MakeOwnMove, level);

    public void OnLevelWin(int level) => Send(LevelWin, level);

    public void OnLevelCompleteDialogShown(int level) => Send(LevelCompleteDialog, level);

    /// <summary>The steps stand in the order of the levels; later levels have none.</summary>
    static void Send(int[] steps, int level)
    {
        if (level >= 1 && level <= steps.Length) Send(steps[level - 1]);
    }

    static void Send(decimal step) => OrvaneMain.Instance.TryIncrementInitStep(step);

    void SendWithPlayer(decimal step)
    {
        configStep = step;
        if (OrvaneMain.Instance.PlayerId.Length > 0) Send(step);
    }
}
