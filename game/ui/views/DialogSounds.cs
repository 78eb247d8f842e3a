namespace Core.UI;

/// <summary>The sound with which a dialog appears.</summary>
public enum DialogSounds
{
    None = 0,
    Standard = 1,
    OutOfMoves = 2,
    LevelFailed = 3,
    LevelGoalsDone = 4,
    LevelCompleted = 5,
    ShowTips = 6,
}
