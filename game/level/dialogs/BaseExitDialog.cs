/// <summary>Asks over the board whether to leave the level, which stands still until the player has answered.</summary>
public abstract class BaseExitDialog : DataContextDialog<LocationScreen>
{
    [Bind] readonly Button playButton = null!, quitButton = null!;

    bool hasLeft;

    protected override void OnCreated()
    {
        AddController(playButton, Close);
        AddController(quitButton, Quit);
    }

    protected override void OnInitialize()
    {
        ContextData.ShowOverlay();
        App.Location!.Pause();
    }

    /// <summary>Without a sound.</summary>
    protected override void OnHideBegin() => Leave();

    /// <summary>A change of screen ends the dialog without a hide.</summary>
    protected override void OnHideEnd()
    {
        Leave();
        base.OnHideEnd();
    }

    void Leave()
    {
        if (hasLeft) return;
        hasLeft = true;
        ContextData.HideOverlay();
        App.Location?.Resume();
    }

    void Quit()
    {
        Close();
        App.Location?.Lose(true);
    }
}
