namespace Loc.Controllers;

/// <summary>
/// The bonus phase of a level whose goals are met: the moves that are left become bombs, all bombs go off, turn by turn,
/// until none is left, and then the level is won.
/// </summary>
public sealed class CompleteModeController : LocController
{
    const float skipDelay = 5, SkipButtonDelay = .5f, WinDelay = 1, SoundDelay = .2f;

    static readonly ElementType[] types = [ElementType.RowBomb, ElementType.AreaBomb, ElementType.FlyBomb, ElementType.ColumnBomb];

    ILocationScreen? locScreen;
    bool completeModeStarted, isFastConvertation, destroyed, isConvertingMoves;
    int convertAnimationsRunning;

    /// <summary>Whoever subscribes announces the completed level himself, and then calls the given action.</summary>
    public static event Action<Location, Action>? OnLevelCompleted
    {
        add => Host.One<Announcers>().OnLevelCompleted += value;
        remove => Host.One<Announcers>().OnLevelCompleted -= value;
    }

    static ActiveData<int> MovesLeft => Loc.Model.Completion.Data;

    public void Initialize(ILocationScreen? locScreen)
    {
        this.locScreen = locScreen;
        if (locScreen != null) locScreen.OnOverlayClick += OnOverlayClick;
        if (!Host.One<Announcers>().Announce(Loc, StartCompleteMode))
            Loc.Queue.Add(new ShowLevelCompleteAnnounceCommand(Loc.Model.LocationData, StartCompleteMode), StepQueuePriority.Automatch);
    }

    public void OnOverlayClick() => isFastConvertation = true;

    /// <summary>Does nothing when the level has ended before its announcement was over.</summary>
    public void StartCompleteMode()
    {
        if (destroyed) return;
        completeModeStarted = true;
        if (AppConfig.MovesToBombConvertEnabled) Run(ConvertMovesAndExplodeBomb());
        else Loc.EventBus.StartCycle(true);
    }

    public override void OnCycleEnd()
    {
        if (!completeModeStarted || isConvertingMoves) return;
        if (AppConfig.MovesToBombConvertEnabled)
        {
            if (MovesLeft.Value > 0)
            {
                Run(ConvertMovesAndExplodeBomb());
                return;
            }
            if (HasFreeBomb())
            {
                ExplodeBombs();
                return;
            }
        }
        if (Loc.State != LocState.CompletedMode) return;
        if (Loc.Model.Score.StarsProgress > 0)
        {
            Loc.Win();
            return;
        }
        locScreen?.FastFilling();
        Loc.Model.Score.ForceToOneStar();
        Later(WinDelay, static level => level.Win());
    }

    public override void OnEndPlay()
    {
        destroyed = true;
        if (locScreen != null) locScreen.OnOverlayClick -= OnOverlayClick;
    }

    IEnumerator<Wait> ConvertMovesAndExplodeBomb()
    {
        isConvertingMoves = true;
        yield return Wait.For(ConvertRandomToBombs());
        isConvertingMoves = false;
        if (Loc.State != LocState.CompletedMode) yield break;
        Later(skipDelay, static level => level.FastComplete());
        ExplodeBombs();
    }

    IEnumerator<Wait> ConvertRandomToBombs()
    {
        var elements = Loc.Grid.FindElements(ElementType.Simple);
        var stepsCount = MovesLeft.Value;
        convertAnimationsRunning = 0;
        for (var i = 0; i < stepsCount && elements.Count > 0 && MovesLeft.Value > 0; i++)
        {
            yield return isFastConvertation ? Wait.Step : Wait.Seconds(Math.Max(4 - i / 3, 1) * .1f);
            if (Loc.State != LocState.CompletedMode) yield break;
            if (TakeFree(elements) is not { } element) break;
            Convert(element);
        }
        while (convertAnimationsRunning > 0) yield return Wait.Step;
        if (MovesLeft.Value <= 0) Later(SkipButtonDelay, static level => level.LocScreen?.SetSkipPrecompleteButtonState(true));
    }

    void Convert(Element element)
    {
        var point = element.Point;
        convertAnimationsRunning++;
        Loc.ConvertElementAnimated(
            element, RandomUtils.GetRandomElement(types), element.Colorizer?.Color ?? 0, ElementType.Null, () => convertAnimationsRunning--);
        Loc.Model.Score.CompleteModeCreate(point);
        MovesLeft.Value--;
        Media.ConvertMovesSound.Play(Media.Config.LocationSounds.ConvertMoves, SoundDelay);
    }

    /// <summary>Any piece that can still be changed, which leaves the list; null when there is none.</summary>
    static Element? TakeFree(List<Element> elements)
    {
        while (RandomUtils.GetRandomElement(elements) is { } element)
        {
            elements.Remove(element);
            if (element.Armor is { IsDestroyed: false, IsLocked: false }) return element;
        }
        return null;
    }

    static bool HasFreeBomb() => Loc.Grid.FindAssembliesOfType<Bomb>(false).Exists(static bomb => bomb.Armor is not { IsLocked: true });

    static void ExplodeBombs()
    {
        Loc.Queue.Add(new ActivateAllBombsCommand(), StepQueuePriority.Automatch);
        Loc.EventBus.StartCycle(true);
    }

    /// <summary>Real time runs on while the level is paused. When it is over, another level may be played.</summary>
    static void Later(float seconds, Action<Location> action)
    {
        var level = Loc;
        DelayedCalls.AddDelayedAction(() =>
        {
            if (App.Location == level) action(level);
        }, seconds);
    }

    sealed class Announcers
    {
        public event Action<Location, Action>? OnLevelCompleted;

        public bool Announce(Location level, Action start)
        {
            if (OnLevelCompleted == null) return false;
            OnLevelCompleted.SafeInvoke(level, start);
            return true;
        }
    }
}
