namespace Core.UI;

/// <summary>Keeps all touches from the game for as long as it is told to, also while screens change.</summary>
[Spare]
public sealed class GameBlockerPermanent : BasePermanentView
{
    bool isShowed;

    public void OnUpdateView(bool state)
    {
        if (isShowed == state) return;
        isShowed = state;
        if (state) UIManager.ShowPermanentView<AlphaTransition>(this, UIManager.DIALOG_SHOW_DURATION);
        else UIManager.HidePermanentView<AlphaTransition>(this, UIManager.DIALOG_SHOW_DURATION);
    }
}
