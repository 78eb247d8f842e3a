using Loc.Commands.Boosters;

namespace Loc.Commands;

/// <summary>
/// The dialogs that the level's commands open. This base serves a game without a screen, where each is closed again at once;
/// the game's interface provides its own.
/// </summary>
public class LevelDialogs
{
    public static LevelDialogs Current => Host.One<LevelDialogs>();

    public virtual void AnnounceGoals(LocGoalsList goals, Action onHidden) => onHidden();

    /// <summary>Tells the player that the pieces change places.</summary>
    public virtual void AnnounceReshuffle(Action onHidden) => onHidden();

    public virtual void Praise(int level, Action onHidden) => onHidden();

    public virtual void AnnounceCompleted(LocationData location, Action onHidden) => onHidden();

    /// <summary>Shows a step of the tutorial, unless nobody is there to see it; then it returns false.</summary>
    public virtual bool ShowTip(OneElementalTip tip) => false;

    /// <summary>The view on top that shows the use of a booster, if there is one.</summary>
    public virtual IBoosterShow? BoosterShow => null;

    /// <summary>The moves are used up: asks the player whether to go on, unless nobody is there; then it returns false.</summary>
    /// <param name="reward">The bombs that come with the moves.</param>
    public virtual bool OfferContinue(int attempt, List<BombToAddData> reward, List<IGoal> goals) => false;

    /// <summary>Opens the dialog that shows how the level ended.</summary>
    public virtual IEnumerator<Wait> ShowResult(CompleteLevelData data)
    {
        yield break;
    }

    public virtual void CloseAll() { }
}
