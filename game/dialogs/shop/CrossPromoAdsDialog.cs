/// <summary>Shows another game of the makers over the whole window, for a while. It can be closed once the player has seen what it is.</summary>
public sealed class CrossPromoAdsDialog : DataContextDialog<string>
{
    const float BUTTONS_ACTIVATE_DELAY = 1.5f, CLOSE_DELAY = 10;

    [Bind] readonly Button closePromoButton = null!;
    [Bind] readonly PromoImageShower promoShower = null!;

    bool AreButtonsActive
    {
        set => closePromoButton.IsInteractable = promoShower.Active = value;
    }

    protected override void OnInitialize()
    {
        promoShower.IsFSPromo = true;
        promoShower.UpdateGamePromo(ContextData);
    }

    protected override void OnCreated() => closePromoButton.Clicked += ClosePromo;

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        AreButtonsActive = false;
    }

    protected override void OnShowEnd()
    {
        Run(WaitAndClose());
        base.OnShowEnd();
    }

    /// <summary>Without a sound.</summary>
    protected override void OnHideBegin()
    {
        StopRoutines();
        AreButtonsActive = false;
    }

    protected override void OnBackButton() => ClosePromo();

    IEnumerator<Wait> WaitAndClose()
    {
        yield return Wait.RealSeconds(BUTTONS_ACTIVATE_DELAY);
        AreButtonsActive = true;
        yield return Wait.RealSeconds(CLOSE_DELAY - BUTTONS_ACTIVATE_DELAY);
        ClosePromo();
    }

    void ClosePromo() => Close<AnimateTransition>();
}
