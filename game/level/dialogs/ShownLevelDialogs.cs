using Loc.Commands.Boosters;

/// <summary>Opens the level's dialogs over the board.</summary>
public sealed class ShownLevelDialogs : LevelDialogs
{
    public override void AnnounceGoals(LocGoalsList goals, Action onHidden) =>
        Open<LevelGoalAnnounceDialog, LocGoalsList, AnimateTransition>(goals, onHidden, DialogOrderLevel.High);

    public override void AnnounceReshuffle(Action onHidden) =>
        Open<ReshuffleAnnounceDialog, object?, AnimateTransition>(null, onHidden, DialogOrderLevel.High);

    public override void Praise(int level, Action onHidden)
    {
        (UIManager.ScreenManager.CurrentScreen as LocationScreen)?.LocationBackground.Begin(LevelMoment.Cascade);
        Open<MoveComplimentAnnounceDialog, int, AlphaTransition>(level, onHidden, DialogOrderLevel.Low, 0);
    }

    public override void AnnounceCompleted(LocationData location, Action onHidden) =>
        Open<LevelCompletedAnnounceDialog, LocationData, AnimateTransition>(location, onHidden);

    public override bool ShowTip(OneElementalTip tip)
    {
        // The last tip may still be going: its dusk passes to this one, and the board doesn't flash up in between.
        var last = UIManager.DialogManager.Dialogs.OfType<TipsDialog>().FirstOrDefault();
        var next = last == null
            ? UIManager.OpenDialog<TipsDialog, AnimateTransition>(DialogOrderLevel.High)
            : UIManager.OpenDialog<TipsDialog, InstantTransition>(DialogOrderLevel.High);
        next.Initialize(tip);
        last?.ForceClose();
        return true;
    }

    public override IBoosterShow? BoosterShow => UIManager.DialogManager.TopDialog as IBoosterShow;

    public override bool OfferContinue(int attempt, List<BombToAddData> reward, List<IGoal> goals)
    {
        UIManager.OpenDialog<PrefailDialog, AnimateTransition>().Initialize(new(attempt, reward, goals));
        return true;
    }

    public override IEnumerator<Wait> ShowResult(CompleteLevelData data)
    {
        if (data.Win) UIManager.OpenDialog<CompleteLevelDialog, AnimateTransition>().Initialize(data);
        else UIManager.OpenDialog<FailLevelDialog, AnimateTransition>().Initialize(data);
        yield break;
    }

    public override void CloseAll() => UIManager.DialogManager.CloseAll();

    /// <summary>However the dialog goes, the level that waits for it is told.</summary>
    static void Open<D, C, T>(C context, Action onHidden, DialogOrderLevel order = DialogOrderLevel.Average,
        float duration = UIManager.DIALOG_SHOW_DURATION)
        where D : DataContextDialog<C>, new() where T : TransitionBase, new()
    {
        var dialog = UIManager.OpenDialog<D, T>(order, duration);
        dialog.OnHideEndEvent += _ => onHidden();
        dialog.Initialize(context);
    }
}
