/// <summary>Takes the place of a game that can't begin: the title picture, one message, and the end. It opens none of the player's files.</summary>
public static class StartRefusal
{
    const string Title = "Prefabs/UI/Screens/" + nameof(HomeScreen);

    public static void Show(LocalizationFieldKey reason)
    {
        App.Controllers.Localization.Initialize();
        _ = UIManager.ScreenManager;
        var title = Host.Current.Templates.Create(Title, BaseManager.UiTransform);
        if (title.Child("buttonsContainer") is { } buttons) buttons.IsOn = false;
        End(reason);
    }

    /// <summary>The same for a game that has begun already.</summary>
    public static void End(LocalizationFieldKey reason) => InfoDialog.Warn(reason).OnHideEndEvent += static _ => Host.One<Device>().Quit();
}
