/// <content>The offer, and the question whether to leave for good.</content>
public partial class PrefailDialog
{
    const float SwitchSeconds = .2f, ButtonScale = 1.1f;

    readonly RewardedAdOffer adOffer = new(StatisticDialogType.RewardedADS_predefeat_button, StatisticLogLocations.PRE_DEFEAT_DIALOG);

    PrefailState prefailState;

    static int AdReward => App.Models.RemoteConfig.RewardedAdsData.PreDefeatData?.Reward ?? 0;

    /// <summary>Once in a level, and a few times a day.</summary>
    public static bool IsRewardedPrefailAvailable => App.Controllers.Ads.IsRewardedAdOnPreDefeatEnabled() && Level.Model.PrefailVideoWathedCount == 0;

    void ShowAdOffer() => rewardedAdButton.Object.IsOn = prefailState == PrefailState.Continue && IsRewardedPrefailAvailable;

    void ShowRewardedAd() => adOffer.Take(IsRewardedPrefailAvailable, AdReward, static () =>
    {
        App.SaveData.IncrementTodayPreDefeatRewardAdsCount();
        Level.Model.PrefailVideoWathedCount++;
    });

    void OnExit()
    {
        if (prefailState == PrefailState.Continue)
        {
            SwitchTo(PrefailState.Exit);
            return;
        }
        CloseAnd(static () =>
        {
            Level.DecreasePreLoseCount();
            Level.Resume();
            Level.Lose(false);
        });
    }

    void SwitchTo(PrefailState state)
    {
        if (prefailState == state || IsClosing) return;
        prefailState = state;
        Run(Switch());
    }

    /// <summary>What belongs to the old state shrinks and fades away, then the new one comes.</summary>
    IEnumerator<Wait> Switch()
    {
        var isOffer = prefailState == PrefailState.Continue;
        Button[] offer = [exitButton, addMovesButton, rewardedAdButton], question = [buttonContinue, buttonExit];
        exitButton.IsInteractable = false;
        FadeTexts(0);
        foreach (var button in isOffer ? question : offer) button.Object.ScaleTo(0, SwitchSeconds).InRealTime();
        yield return Wait.RealSeconds(SwitchSeconds);

        foreach (var thing in groupExit) thing.IsOn = !isOffer;
        foreach (var thing in groupContinue) thing.IsOn = isOffer;
        exitButton.Object.IsOn = isOffer;
        foreach (var item in goalView.Object.AllBelow<PrefailGoalItemView>()) item.SetState(isOffer, SwitchSeconds);
        ShowAdOffer();
        UpdateTexts();
        FadeTexts(1);
        foreach (var button in isOffer ? offer : question) button.Object.ScaleTo(button == exitButton ? 1 : ButtonScale, SwitchSeconds).InRealTime();
        yield return Wait.RealSeconds(SwitchSeconds);
        exitButton.IsInteractable = true;
    }

    void FadeTexts(float alpha)
    {
        textCaption.FadeTo(alpha, SwitchSeconds).InRealTime();
        textDescription.FadeTo(alpha, SwitchSeconds).InRealTime();
    }

    void UpdateTexts()
    {
        var (caption, description) = prefailState == PrefailState.Exit
            ? (LocalizationFieldKey.exit_predefeat_title, LocalizationFieldKey.exit_predefeat_txt)
            : (LocalizationFieldKey.TXT_Outof, ContextData.attemp switch
            {
                1 => LocalizationFieldKey.TXT_PlusFive,
                2 => LocalizationFieldKey.TXT_PlusFive_PlusBooster,
                _ => LocalizationFieldKey.TXT_PlusFive_PlusBoosters,
            });
        (textCaption.Text, textDescription.Text) = (caption.Translate(), description.Translate());
    }
}
