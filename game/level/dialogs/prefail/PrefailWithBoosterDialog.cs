/// <summary>The same offer, with bombs that come with the moves already the first time.</summary>
public sealed class PrefailWithBoosterDialog : PrefailDialog
{
    const float SlotWidth = 300, Gap = 60;

    [Bind] readonly Label DescriptionText = null!;
    [Bind] readonly Area boostersContainer = null!;

    protected override bool BringsBombs => true;
    protected override bool HasFirstPlus => false;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        var reward = ContextData.reward;
        DescriptionText.Text =
            (ContextData.attemp < 3 ? LocalizationFieldKey.TXT_PlusFive_PlusBooster : LocalizationFieldKey.TXT_PlusFive_PlusBoosters).Translate();
        boostersContainer.SetWidth(reward.Count * (SlotWidth + Gap) - Gap);
    }
}
