using System.Globalization;

/// <summary>The gifts of the week, of which the one for today opens. It can be left when that has been handed out.</summary>
public sealed class SmartDailyBonusDialog : DataContextDialog<int>
{
    const float ButtonSeconds = .5f;

    [Bind] readonly List<DailyBonusItem> items = null!;
    [Bind] readonly DailyBonusBoosterAnimation boosterAnimation = null!;
    [Bind] readonly Button okButton = null!;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    protected override void OnCreated()
    {
        AddController(okButton, Close);
        okButton.Object.IsOn = false;
    }

    /// <summary>What was taken on earlier days is seen from the first moment on.</summary>
    protected override void OnInitialize()
    {
        for (var day = 0; day < items.Count; day++)
            items[day].Show(day + 1, SmartDailyBonusConfig.GetSmartDailyBonus(day), isTaken: day < ContextData - 1);
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        if (ContextData > 0 && ContextData <= items.Count) items[ContextData - 1].PlayAnimations(boosterAnimation, ShowOkButton);
        App.Controllers.StatisticController.LogEvent("RewardDaily", new() { ["number"] = ContextData.ToString(CultureInfo.InvariantCulture) });
    }

    protected override void OnBackButton()
    {
        if (okButton.Object.IsActive) Close();
    }

    void ShowOkButton()
    {
        okButton.Object.IsOn = true;
        okButton.Object.Scale = Vector2.Zero;
        okButton.Object.ScaleTo(1, ButtonSeconds).Eased(Ease.OutBack).InRealTime();
    }
}
