namespace Core.UI;

/// <summary>A view that fills everything; there is one at a time.</summary>
public abstract class BaseScreen : BaseView
{
    /// <summary>Plays as long as the screen is there. Null when it brings its own, which has begun before it is seen.</summary>
    public virtual string? Music => "Music.Garden";

    /// <summary>The player has nothing else in hand here, and nothing is going on: the game may tell or ask something.</summary>
    public virtual bool IsQuiet => false;
}
