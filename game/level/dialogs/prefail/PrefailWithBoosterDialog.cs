/// <summary>The same offer, with a picture of each bomb that comes with the moves, already the first time.</summary>
public sealed class PrefailWithBoosterDialog : PrefailDialog
{
    const float SlotWidth = 300, Gap = 60;

    [Bind] readonly Label DescriptionText = null!;
    [Bind] readonly List<RewardView> rewardViews = null!;
    [Bind] readonly Area boostersContainer = null!;

    protected override bool BringsBombs => true;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        var reward = ContextData.reward;
        DescriptionText.Text =
            (ContextData.attemp < 3 ? LocalizationFieldKey.TXT_PlusFive_PlusBooster : LocalizationFieldKey.TXT_PlusFive_PlusBoosters).Translate();
        for (var i = 0; i < rewardViews.Count; i++) rewardViews[i].Show(reward.ElementAtOrDefault(i), isFirst: i == 0);
        boostersContainer.SetWidth(reward.Count * (SlotWidth + Gap) - Gap);
    }
}
