/// <summary>
/// A step of a level's tutorial: it darkens everything but what it is about, and shows and says what to do. It ends with a tap, with the move
/// or the booster that it asks for, or when the player skips the whole tutorial.
/// </summary>
public sealed partial class TipsDialog : DataContextDialog<OneElementalTip>, ITipsDialog
{
    /// <summary>What was done on the board is to be seen at once.</summary>
    const float HideSeconds = .05f;

    [Bind] readonly Group contentCanvasGroup = null!;
    [Bind] readonly Button skipButton = null!, tapToContinueButton = null!;
    [Bind("skipButton")] readonly SkipTipsButton skipPlace = null!;
    [Bind] readonly TapToContinueText tapToContText = null!;
    [Bind] readonly TipsShadowSetter shadowSetter = null!;

    Location level = null!;
    TipsHandManager handMan = null!;

    /// <summary>The booster that this tip teaches, if it does.</summary>
    BoosterData? tipBooster;

    /// <summary>The size of the view for which all has its place.</summary>
    Vector2 arranged;

    static BoostersController Boosters => App.Controllers.BoosterController;
    static InitialStepController Steps => App.Controllers.InitialStepController;

    LocationScreen? Screen => level.LocScreen as LocationScreen;
    int LevelNumber => level.Model.LocationData.Number;

    /// <summary>A tap where nothing else is to be done. Where a booster waits to be taken up, the tap takes it.</summary>
    public void OnCloseByTap()
    {
        if (IsClosing) return;
        if (tipBooster is { IsTipsBooster: true, IsSelected: false })
        {
            Boosters.PrepateToUseBooster(tipBooster);
            return;
        }
        Steps.OnScreenTap(LevelNumber);
        FinishUseBooster();
    }

    /// <summary>The level looks for the next tip.</summary>
    public void FinishUseBooster()
    {
        if (IsClosing) return;
        Close();
        level.EventBus.EndCycle();
    }

    public override void Close()
    {
        Release();
        Close(ContextData.AblePoints.Count > 0 ? HideSeconds : UIManager.DIALOG_SHOW_DURATION);
    }

    protected override void OnCreated()
    {
        SoundsType = DialogSounds.ShowTips;
        handMan = Binder.Attach<TipsHandManager>(Object);
        pet.Object.IsOn = false;
        AddController(skipButton, Skip);
        AddController(tapToContinueButton, OnCloseByTap);
    }

    protected override void OnInitialize()
    {
        level = App.Location!;
        level.View.TipDialog = this;
    }

    /// <summary>The level's screen has found its place by now, and the board as well.</summary>
    protected override void OnStart()
    {
        Boosters.SetAllBoostersEnabled(false);
        ShowBooster();
        shadowSetter.SetParams(ContextData.AblePoints, IsAboutGoals ? GoalPlaces : static () => []);
        TipsMovePointsSetter.SetupMovePoints(level.Grid, ContextData);
        handMan.SetNewHand(LevelNumber == 1);
        ShowButtons();
        ShowHint();
        ShowText();
    }

    /// <summary>Whenever the window gets another shape, the board and the buttons have followed it by now.</summary>
    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (level.View.TipDialog == this && arranged != Object.Host.Screen.Size) Arrange();
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        character?.Leave();
    }

    /// <summary>The level may end, or be left, while the tip is shown.</summary>
    protected override void OnHideEnd()
    {
        Release();
        pet.Hide();
        base.OnHideEnd();
    }

    /// <summary>Gives back to the player all that the tip has kept locked.</summary>
    void Release()
    {
        if (level.View.TipDialog != this) return;
        level.View.TipDialog = null;
        tipBooster?.OnUseBoosterInTips -= OnCloseTipByBooster;
        Boosters.SetAllBoostersEnabled(true);
        tapToContText.Stop();
        TipsMovePointsSetter.ReleaseGrid(level.Grid);
        if (level.Model.TipsModel is not { HintChanged: true } tips) return;
        tips.HintChanged = false;
        level.Flow.Hint.SetHintIsLocked(false);
    }

    void Skip()
    {
        Steps.OnTutorialSkip(LevelNumber);
        var tips = level.Model.TipsModel!;
        (tips.IsSkipped, tips.SkipedTipsIndex) = (true, ContextData.Index + 1);
        level.Flow.Hint.HideSpecHint();
        level.LocScreen?.IsPauseAvaliable = true;
        Close();
        if (tipBooster is not { IsTipsBooster: true }) return;
        tipBooster.PutBack();
        Boosters.FinishUseBooster();
    }
}
