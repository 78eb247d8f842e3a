/// <summary>The player's switches for music, sounds and error reports, and the way to the privacy policy.</summary>
public sealed class SettingsDialog : BaseDialog
{
    [Bind] readonly Button privacyPolicyButton = null!, supportButton = null!, closeButton = null!;
    [Bind] readonly SettingsHiddenPasswordPanel hiddenPasswordPanel = null!;
    [Bind] readonly TextTranslator privacyPolicyButtonCaption = null!;
    [Bind] readonly Toggle crashReportAllowedToggle = null!;
    [Bind] readonly SceneObject musicButton = null!, soundButton = null!, panel = null!, choices = null!, friends = null!, fbConnectButton = null!;

    /// <summary>A player who was asked for consent may change the answer.</summary>
    static bool HasAnswered => App.Models.ResolverGDPR is { IsGDPRUser: true, IsGDPRChecked: true };

    protected override void OnCreated()
    {
        Binder.Attach<MusicButton>(musicButton);
        Binder.Attach<SoundButton>(soundButton);
        Binder.Attach<FBConnectButton>(fbConnectButton).Location = StatisticLogLocations.SETTINGS;
        if (!App.Controllers.FbController.IsSupported) RemoveFriends();
        AddController(privacyPolicyButton, HasAnswered ? PrivacyDialogs.ShowRevokeChangeConsent : App.Models.ResolverGDPR.GoToPrivacyPolicyPage);
        AddController(supportButton, static () => UIManager.OpenDialog<ContactSupportDialog>().Initialize(ConntactSupportProblemData.problems));
        supportButton.Object.IsOn = AppConfig.ContactSupportMail != "";
        hiddenPasswordPanel.OnCorrectPasswordInput += static () => UIManager.OpenDialog<HiddenInfoDialog>();
        AddController(closeButton, Close);
        crashReportAllowedToggle.IsOn = App.SaveData.SendErrors.Value;
        AddController(crashReportAllowedToggle, OnCrashAllowedToggled);
    }

    protected override void OnStart() =>
        privacyPolicyButtonCaption.Show(HasAnswered ? LocalizationFieldKey.TXT_privacy_setings : LocalizationFieldKey.TXT_Privacy);

    protected override void OnBackButton() => Close();

    void RemoveFriends()
    {
        friends.IsOn = false;
        var height = friends.Lay().Size.Y;
        foreach (var part in (SceneObject[])[panel, choices]) part.Lay().Size -= new Vector2(0, height);
    }

    static void OnCrashAllowedToggled(bool value)
    {
        App.SaveData.SendErrors.Value = value;
        if (value) App.SaveData.SendErrorsConsentShowed.Value = true;
        App.SaveData.Save();
    }
}
