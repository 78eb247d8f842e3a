/// <summary>
/// Tells that there is a chest, or a key to it, and opens the chest. The chest and the key come to the map only after the player has confirmed.
/// </summary>
public sealed class LevelUpDialog : DataContextDialog<LevelUpDialogState>
{
    const float PauseAfterGift = .5f;

    [Bind] readonly Label descriptionText = null!, timerText = null!;
    [Bind] readonly TextTranslator buttonTextTranslator = null!;
    [Bind] readonly TapToContinueText continueText = null!;
    [Bind] readonly Button okButton = null!, continueButton = null!, collectButton = null!;
    [Bind] readonly SceneObject buttonsTransform = null!, timerBlock = null!, rewardBlock = null!, effectParticleSystem = null!, burst = null!;
    [Bind] readonly ClipPlayer chestAnimation = null!;

    /// <summary>What the player was promised, whatever the server says meanwhile.</summary>
    RewardConfig gift = null!;

    static LevelUpGameEvent LevelUp => App.GameEventsManager.LevelUpEvent;

    protected override void OnCreated()
    {
        AddController(okButton, CloseManually);
        AddController(continueButton, () => Run(ShowRewardAnimations()));
        AddController(collectButton, CollectClicked);
        effectParticleSystem.Add(LevelUpDialogMotions.MakeSparks()).Play();
    }

    protected override void OnInitialize()
    {
        gift = LevelUp.GetGiftConfig();
        buttonTextTranslator.Show(LocalizationFieldKey.level_up_welcome_btn);
        var isOpening = ContextData == LevelUpDialogState.OpenChest;
        (okButton.Object.IsOn, continueButton.Object.IsOn, timerBlock.IsOn) = (!isOpening, isOpening, ContextData == LevelUpDialogState.GetKey);
        if (isOpening) continueText.Show();
        timerText.Text = TextUtils.ToHours(TimeSpan.FromHours(LevelUp.KeyFoundDuration));
        chestAnimation.Play(ContextData == LevelUpDialogState.GetKey ? LevelUpDialogMotions.KeyIdle : LevelUpDialogMotions.ChestIdle);
        descriptionText.Text = ContextData switch
        {
            LevelUpDialogState.GetChest => LocalizationFieldKey.level_up_welcome_text.Translate(),
            LevelUpDialogState.GetKey =>
                $"{LocalizationFieldKey.level_up_info_search_key_1.Translate()}\n{LocalizationFieldKey.level_up_info_search_key_2.Translate()}",
            _ => LocalizationFieldKey.level_up_welcome_chest_is_open.Translate(),
        };
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var window = Object.Host.Screen.Size;
        buttonsTransform.Scale = new(Math.Clamp(Math.Max(window.X, window.Y) / Math.Min(window.X, window.Y) - .5f, 1, 1.2f));
    }

    /// <summary>A dialog that was ended from outside has told nothing, and comes again.</summary>
    void CloseManually() => CloseAnd(() =>
    {
        if (!LevelUp.IsValid) return;
        if (ContextData == LevelUpDialogState.GetChest) LevelUp.AppearChest();
        else if (ContextData == LevelUpDialogState.GetKey) LevelUp.AppearKey();
    });

    IEnumerator<Wait> ShowRewardAnimations()
    {
        continueButton.Object.IsOn = false;
        chestAnimation.Play(LevelUpDialogMotions.ChestOpen);
        App.Media.Sfx.PlaySound(App.Media.Config.LevelUpSounds.ChestOpen);
        yield return Wait.Seconds(LevelUpDialogMotions.Opens);
        burst.Add(LevelUpDialogMotions.MakeBurst()).Play();
        yield return Wait.Seconds(LevelUpDialogMotions.OpeningSeconds - LevelUpDialogMotions.Opens);
        (rewardBlock.IsOn, descriptionText.Object.IsOn) = (true, false);
        yield return Wait.Seconds(new ItemToRewardIconDictionary(rewardBlock).ShowGift(gift.GetItemNum) + PauseAfterGift);
        while (chestAnimation.IsPlaying) yield return Wait.Step;
        chestAnimation.Play(LevelUpDialogMotions.ChestOpenIdle);
        collectButton.Object.IsOn = true;
    }

    /// <summary>
    /// The gift reaches the disk before the note that the chest is open: a game that ends in between gives it again, and never loses it.
    /// </summary>
    void CollectClicked()
    {
        if (IsClosing) return;
        Handover.Hold(this, new ItemToRewardIconDictionary(rewardBlock).Presents);
        LevelUpGameEvent.AddGift(gift);
        Host.One<Settings>().Keep();
        if (LevelUp.IsValid) LevelUp.OpenChest();
        GameEconomy.LogGot(ItemType.LevelUpChest, 1, StatisticLogLocations.LEVEL_MAP);
        CloseManually();
    }
}
