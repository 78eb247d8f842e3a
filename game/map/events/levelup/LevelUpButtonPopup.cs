/// <summary>A bubble that explains the chest event for a moment when the chest or the key is tapped.</summary>
public sealed class LevelUpButtonPopup : Component
{
    const float Seconds = 2, Margin = 16;

    [Bind] readonly Button button = null!;
    [Bind] readonly ClipPlayer popupAnim = null!;
    [Bind] readonly TextTranslator popupText = null!;

    Vector2 place;

    public LevelUpPopupLocation location { get; set; }

    /// <summary>What there is to say now, if anything.</summary>
    LocalizationFieldKey? TextKey => location switch
    {
        LevelUpPopupLocation.ChestOnLevel => LocalizationFieldKey.level_up_pop_up_chest,
        LevelUpPopupLocation.KeyOnLevel => LocalizationFieldKey.level_up_pop_up_key,
        _ => App.GameEventsManager.LevelUpEvent.Progress?.state switch
        {
            LevelUpEventState.KeyExpired => LocalizationFieldKey.level_up_pop_up_key_is_not,
            LevelUpEventState.KeyOnMap => LocalizationFieldKey.level_up_pop_up_key_is,
            _ => null,
        },
    };

    protected override void OnCreated()
    {
        button.Clicked += OnClick;
        place = popupAnim.Object.Lay().AnchoredPosition;
    }

    /// <summary>A bubble that was cut short leaves nothing behind.</summary>
    protected override void OnDisabled()
    {
        popupAnim.Object.IsOn = false;
        button.IsInteractable = true;
    }

    void OnClick()
    {
        if (TextKey is { } key) ShowPopup(key);
    }

    void ShowPopup(LocalizationFieldKey textKey)
    {
        popupText.SetKey(textKey);
        if (location != LevelUpPopupLocation.ChestOnSide) OpenInwards();
        Run(AnimatePopup());
    }

    IEnumerator<Wait> AnimatePopup()
    {
        button.IsInteractable = false;
        popupAnim.Object.IsOn = true;
        popupAnim.Play(LevelUpMapMotions.PopupIn);
        while (popupAnim.IsPlaying) yield return Wait.Step;
        yield return Wait.Seconds(Seconds);
        popupAnim.Play(LevelUpMapMotions.PopupOut);
        while (popupAnim.IsPlaying) yield return Wait.Step;
        popupAnim.Object.IsOn = false;
        button.IsInteractable = true;
    }

    /// <summary>On the right half of the view the bubble opens to the left, and at the top it comes down, so that all of it is seen.</summary>
    void OpenInwards()
    {
        var (bubble, isRight) = (popupAnim.Object, Object.WorldPosition.X > 0);
        var area = bubble.Lay();
        bubble.Get<Sprite>()!.Name = isRight ? "views/speech-bubble-right" : "interface/speech-bubble";
        area.Pivot = area.Pivot with { X = isRight ? 1 : 0 };
        bubble.Scale = Vector2.One;
        area.AnchoredPosition = place with { X = isRight ? -place.X : place.X };
        var over = bubble.ToWorld(new(0, area.Size.Y)).Y + Margin - Object.Host.Screen.Size.Y / 2;
        if (over > 0) area.AnchoredPosition -= new Vector2(0, over);
    }
}
