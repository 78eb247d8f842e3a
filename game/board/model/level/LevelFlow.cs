namespace Loc;

/// <summary>
/// What follows when a level begins and when it has ended. This base serves a board that is played alone;
/// the game provides the one that keeps the player's progress.
/// </summary>
public class LevelFlow
{
    public static LevelFlow Current => Host.One<LevelFlow>();

    /// <summary>Seconds of rest before the board shows a move; below 0 when the player wants to see none.</summary>
    public virtual float HintTime { get; set; } = LocConfig.DEF_HINT_TIME;

    /// <summary>A banner takes a part of the player's screen.</summary>
    public virtual bool HasBanner => false;

    /// <summary>A player sits down to a level that is being built.</summary>
    public virtual void MeetPlayer(EventBus bus, int levelNumber) { }

    public virtual void StartLevel(LocationData data) { }

    /// <summary>Uses the booster that the player holds on a cell.</summary>
    public virtual void UseBooster(Point point, BoosterType type) { }

    /// <summary>The goals are met. What the bonus phase will bring is counted already.</summary>
    /// <param name="announce">Tells the player. To be called when nothing can take the win away any more.</param>
    public virtual void KeepWin(CompleteLevelData data, Action announce) => announce();

    public virtual void Complete(CompleteLevelData data) { }

    /// <summary>The player has made the move that the tutorial showed.</summary>
    public virtual void OnTutorialSwipe(int levelNumber) { }

    /// <summary>The player has made a first move without being shown one.</summary>
    public virtual void OnMakeOwnMove(int levelNumber) { }

    public virtual void OnTutorialFinish(int levelNumber) { }
}
