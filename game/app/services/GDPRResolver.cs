using System.Globalization;

/// <summary>The privacy policy, and the consent to personal adverts where the law asks for it.</summary>
public sealed class GDPRResolver
{
    public const string PP_DATE_FORMAT = "yyyyMMdd";

    /// <summary>The player has accepted the policy.</summary>
    public event Action? OnAcceptPP;

    /// <summary>The question where the player lives has been answered (true), or could not be.</summary>
    public event Action<bool>? OnGDPRCheckResult;

    bool isPPUpdated;

    static LocalSaveData Save => App.SaveData;

    public bool IsPPAccepted => Save.IsPPAcepted.Value;
    public bool IsGDPRChecked => Save.PRIVACY_wasCheckedForGDPRRegion.Value;
    public bool IsGDPRUser => Save.PRIVACY_isUserInsideGDPRRegion.Value;

    /// <summary>The player was told in this run that the policy has changed.</summary>
    public bool IsPPUpdating { get; private set; }

    public bool WasAskedForConsent => Save.PRIVACY_wasUserAskedAboutDataCollection.Value;

    /// <summary>Opens the policy in the player's browser. The game has a copy of its own, and shows that itself where no page opens.</summary>
    public void GoToPrivacyPolicyPage()
    {
        var page = AppConfig.LinkPrivacyPolicy is { Length: > 0 } address ? address : Host.One<Content>().Find("texts/privacy.html");
        if (page == null || !Host.One<Device>().Open(page)) UIManager.OpenDialog<PolicyDialog, AnimateTransition>();
    }

    public void OnAcceptPPHandler()
    {
        Save.ppAcceptDate.Value = TimeUtils.Now.ToString(PP_DATE_FORMAT, CultureInfo.InvariantCulture);
        Save.IsPPAcepted.Value = true;
        OnAcceptPP.SafeInvoke();
    }

    public void CheckForGDPR()
    {
        if (IsGDPRChecked) OnGDPRChecked();
        else OrvaneMain.Instance.CheckForGDPR(OnSuccessChecked, OnFailure);
    }

    /// <summary>Keeps the player's choice, and tells the server when it is a new one.</summary>
    public void SetConsent(bool isPersonal)
    {
        var isNew = !WasAskedForConsent || Save.PRIVACY_isDataCollectionAllowed.Value != isPersonal;
        Save.PRIVACY_wasUserAskedAboutDataCollection.Value = true;
        Save.PRIVACY_isDataCollectionAllowed.Value = isPersonal;
        if (isNew) OrvaneMain.Instance.SendAdsConsentResult(isPersonal);
        AdsService.Current.SetConsent(isPersonal);
        App.Controllers.InitialStepController.OnConsent(isPersonal);
    }

    /// <summary>Notes whether the policy has changed since the player accepted it.</summary>
    public void CheckForPPUpdated(string ppConfigDate) =>
        isPPUpdated = Date(ppConfigDate) is { } changed && Date(Save.ppAcceptDate.Value) is { } accepted && changed > accepted
            && changed < TimeUtils.Now;

    /// <summary>Says whether the player should hear of a change now, and counts it as done: once a run.</summary>
    public bool TakeTurnToTell()
    {
        if (!isPPUpdated || IsPPUpdating) return false;
        return IsPPUpdating = true;
    }

    void OnSuccessChecked(bool isInside)
    {
        Save.PRIVACY_isUserInsideGDPRRegion.Value = isInside;
        Save.PRIVACY_wasCheckedForGDPRRegion.Value = true;
        OnGDPRChecked();
    }

    void OnFailure(string error)
    {
        Log.Info(error);
        OnGDPRCheckResult.SafeInvoke(false);
    }

    /// <summary>Outside the region nobody has to be asked.</summary>
    void OnGDPRChecked()
    {
        OrvaneMain.Instance.SaveUserGDPR(IsGDPRUser);
        if (!IsGDPRUser)
        {
            Save.PRIVACY_wasUserAskedAboutDataCollection.Value = true;
            Save.PRIVACY_isDataCollectionAllowed.Value = true;
            AdsService.Current.SetConsent(true);
        }
        OnGDPRCheckResult.SafeInvoke(true);
    }

    static DateTime? Date(string text) =>
        DateTime.TryParseExact(text, PP_DATE_FORMAT, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
}
