/// <summary>What the player is asked about privacy, and when.</summary>
public static class PrivacyDialogs
{
    static GDPRResolver Privacy => App.Models.ResolverGDPR;

    /// <summary>Asks for the acceptance of the policy, unless it has been given.</summary>
    public static void CheckForPP()
    {
        if (Privacy.IsPPAccepted) return;
        var ok = new NativeDialogButtonData(LocalizationFieldKey.BTN_OK.Translate(), Privacy.OnAcceptPPHandler, true);
        var text = CloudConfig.API_URL.Length > 0 ? LocalizationFieldKey.ui_policy_text_server : LocalizationFieldKey.ui_policy_text;
        UIManager.OpenDialog<NativeDialogPP>().Initialize(new(text, ok, Privacy.GoToPrivacyPolicyPage));
    }

    /// <summary>Asks about personal adverts, unless the player has been asked before.</summary>
    public static void TryShowConsentDialog()
    {
        if (!Privacy.WasAskedForConsent) ShowAdsConsentDialog();
    }

    public static void ShowAdsConsentDialog()
    {
        var ok = new NativeDialogButtonData(LocalizationFieldKey.ui_consent_accept.Translate(), static () => Privacy.SetConsent(true), true);
        UIManager.OpenDialog<NativeConsentDialog>()
            .Initialize(new(LocalizationFieldKey.ui_consent_text, ok, ReadPolicy, static () => Privacy.SetConsent(false)));
    }

    /// <summary>Lets a player who has answered read the policy again or change the answer.</summary>
    public static void ShowRevokeChangeConsent() => UIManager.OpenDialog<NativeInfoDialog>().Initialize(
        new NativeInfoDialogData(LocalizationFieldKey.TXT_privacy_setings_dialog, LocalizationFieldKey.Change_consent_desc)
        {
            IsUseBackButton = true,
        }
        .AddButton(LocalizationFieldKey.Read_privacy_btn, Privacy.GoToPrivacyPolicyPage, true)
        .AddButton(LocalizationFieldKey.Change_consent_btn, ShowAdsConsentDialog, true));

    /// <summary>Tells that the policy has changed since the player accepted it. True when there was something to tell.</summary>
    public static bool ShowChangedPolicy()
    {
        if (!Privacy.TakeTurnToTell()) return false;
        UIManager.OpenDialog<NativeInfoDialog, AnimateTransition>().Initialize(
            new NativeInfoDialogData(LocalizationFieldKey.gdpr_pp_title, LocalizationFieldKey.gdpr_pp_update_descr)
            .AddButton(LocalizationFieldKey.gdpr_pp_btn3, Privacy.GoToPrivacyPolicyPage, false)
            .AddButton(LocalizationFieldKey.BTN_OK, Privacy.OnAcceptPPHandler, true));
        return true;
    }

    static void ReadPolicy()
    {
        Privacy.GoToPrivacyPolicyPage();
        App.Controllers.InitialStepController.OnConsentPolicyOpened();
    }
}
