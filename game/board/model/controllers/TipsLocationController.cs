using Loc.Commands.Tips;

namespace Loc.Controllers;

/// <summary>
/// Looks for the next step of the level's tutorial whenever the board has come to rest, until the player makes a move without its help.
/// </summary>
public sealed class TipsLocationController : LocController
{
    bool needLogTips, hasMoved;

    int LevelNumber => Loc.Model.LocationData.Number;

    /// <summary>The player first sees what the last move has brought.</summary>
    public override void OnCycleEnd()
    {
        Loc.Queue.Add(new CheckTipsCommand(hasMoved, OnTipFinished), StepQueuePriority.EndGame);
        hasMoved = false;
    }

    public void OnTipFinished(bool hasNewTips)
    {
        if (!hasNewTips && needLogTips) LevelFlow.Current.OnTutorialFinish(LevelNumber);
        else needLogTips = true;
    }

    public override void OnCycleStart(bool success)
    {
        if (!success) return;
        hasMoved = true;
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
