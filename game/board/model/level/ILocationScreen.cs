namespace Loc;

/// <summary>What the board asks of the screen that shows it. A level plays on without one.</summary>
public interface ILocationScreen
{
    /// <summary>Raised when the player taps the transparent overlay.</summary>
    event Action? OnOverlayClick;

    /// <summary>The pause button may be used.</summary>
    bool IsPauseAvaliable { get; set; }

    /// <summary>Where the counter of moves is, in the world.</summary>
    Vector2 MovesPosition { get; }

    /// <summary>Where the particles of the colour booster start, in the world.</summary>
    Vector2 ColorBoosterStart { get; }

    /// <summary>Keeps touches from the board during the bonus phase.</summary>
    void ShowTransperentOverlay();

    void SetSkipPrecompleteButtonState(bool visible);

    /// <summary>The garden around the board takes part in the win.</summary>
    void Celebrate();

    /// <summary>Lets the score bar fill faster.</summary>
    void FastFilling();

    /// <summary>Shows how bought moves come to their counter, and counts them when they are there.</summary>
    void AddMoves(int moves);

    /// <summary>The goals that were announced are still on their way to their panel.</summary>
    bool AreGoalsComing { get; }

    /// <summary>A goal may have come nearer.</summary>
    void RefreshGoals();

    /// <summary>Where the icon of a goal is in the world, or null when the screen shows no such goal.</summary>
    Vector2? GetGoalPosition(int number);

    /// <summary>The order in which the screen is drawn over the board.</summary>
    int SortingOrder { get; }

    void AnimateShowPanels();

    void AnimateHidePanels(float duration);

    /// <summary>The background drops down with the board of a level that was won.</summary>
    void AnimateDropDown();
}
