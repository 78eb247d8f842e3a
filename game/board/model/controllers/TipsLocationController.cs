using Loc.Commands.Tips;

namespace Loc.Controllers;

/// <summary>Looks for the next step of the level's tutorial whenever the board has come to rest, until the player makes a move of his own.</summary>
public sealed class TipsLocationController : LocController
{
    bool needLogTips;

    static int LevelNumber => Loc.Model.LocationData.Number;

    public override void OnCycleEnd() => Loc.Queue.Add(new CheckTipsCommand(OnTipFinished), StepQueuePriority.Finalize);

    public void OnTipFinished(bool hasNewTips)
    {
        if (!hasNewTips && needLogTips) LevelFlow.Current.OnTutorialFinish(LevelNumber);
        else needLogTips = true;
    }

    public override void OnCycleStart(bool success)
    {
        if (!success) return;
        if (Loc.View.TipDialog is { } dialog)
        {
            dialog.Close();
            LevelFlow.Current.OnTutorialSwipe(LevelNumber);
            return;
        }
        LevelFlow.Current.OnMakeOwnMove(LevelNumber);
        Loc.EventBus.RemoveHandler<TipsLocationController>();
    }
}
