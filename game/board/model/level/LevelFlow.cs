namespace Loc;

/// <summary>
/// What follows when a level begins and when it has ended. This base serves a board that is played alone;
/// the game provides the one that keeps the player's progress.
/// </summary>
public class LevelFlow
{
    public static LevelFlow Current => Host.One<LevelFlow>();

    public virtual void StartLevel(LocationData data) { }

    public virtual void Complete(CompleteLevelData data) { }

    /// <summary>The player has made the move that the tutorial showed.</summary>
    public virtual void OnTutorialSwipe(int levelNumber) { }

    /// <summary>The player has made a first move without being shown one.</summary>
    public virtual void OnMakeOwnMove(int levelNumber) { }

    public virtual void OnTutorialFinish(int levelNumber) { }
}
