/// <summary>Tells how it all began. The first time it leads into level 1, later back to the title view.</summary>
public sealed class PrehistoryScreen : BaseScreen
{
    const string STORY_NEXT_ANIM_NAME = "Story_btn";
    const float NEXT_PAGE_PAUSE = 3, FadeSeconds = .4f, DoorSeconds = .45f;

    [Bind] readonly List<PrehistoryPage> pages = null!;
    [Bind] readonly Button skipButton = null!, nextButton = null!, tapButton = null!;
    [Bind] readonly ClipPlayer nextButtonAnimation = null!;
    [Bind] readonly SceneObject scenery = null!, pagesContainer = null!, buttonsContainer = null!;

    int currentPage;
    Routine? pageTurn;

    /// <summary>No banner lies over the first telling, nor before the player knows the game.</summary>
    static bool canShowBanner => App.SaveData.PrehistoryShown.Value && App.Models.MapProgressManager.MaxDoneLevel >= AppConfig.BannerAdsFromLevel;

    static InitialStepController Steps => App.Controllers.InitialStepController;

    protected override void OnCreated()
    {
        scenery.Add(new Scenery { Look = SceneryLook.Title });
        AddController(skipButton, Finish);
        AddController(nextButton, ClickNext);
        AddController(tapButton, ClickNext);
        skipButton.Object.IsOn = App.SaveData.PrehistoryShown.Value;
        if (!canShowBanner) return;
        pagesContainer.Add<BannerRoom>();
        buttonsContainer.Add<BannerRoom>();
    }

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        if (pages.Count == 0)
        {
            Finish();
            return;
        }
        if (!canShowBanner) App.Controllers.Ads.HideBannerAd();
        Steps.OnPrehistoryStarted();
        Open(0);
    }

    protected override void OnBackButton()
    {
        if (App.SaveData.PrehistoryShown.Value) Finish();
    }

    void Open(int number)
    {
        currentPage = number;
        var page = pages[number];
        page.OnPageFinished += OnPageFinished;
        page.OnPageFullyOpened += OnPageFullyOpened;
        page.Begin(hidden: number == 0 ? DoorSeconds : 0);
    }

    void ClickNext()
    {
        if (currentPage < pages.Count && pages[currentPage].IsSeen) pages[currentPage].ShowNextStep(manually: true);
    }

    /// <summary>The page turns by itself after a while; until then the button calls for attention.</summary>
    void OnPageFullyOpened()
    {
        if (currentPage == pages.Count - 1)
        {
            Steps.OnPrehistoryFinished();
            skipButton.Object.IsOn = false;
        }
        nextButtonAnimation.Queue(STORY_NEXT_ANIM_NAME);
        pageTurn = Run(GoToNextPage());
    }

    IEnumerator<Wait> GoToNextPage()
    {
        yield return Wait.Seconds(NEXT_PAGE_PAUSE);
        OnPageFinished();
    }

    void OnPageFinished()
    {
        pageTurn?.Stop();
        nextButtonAnimation.Stop();
        nextButton.Object.Scale = Vector2.One;
        var page = pages[currentPage];
        page.OnPageFinished -= OnPageFinished;
        page.OnPageFullyOpened -= OnPageFullyOpened;
        if (++currentPage < pages.Count)
        {
            App.Media.Sfx.PlaySound(App.Media.Config.UISounds.StoryPage);
            Open(currentPage);
            var next = pages[currentPage].Object.GetOrAdd<Group>();
            next.Alpha = 0;
            next.FadeTo(1, FadeSeconds).InRealTime().Then(() => page.Object.IsOn = false);
        }
        // The last page stays until the door has closed over it.
        else Finish();
    }

    void Finish()
    {
        Steps.OnPrehistoryClosed();
        var save = App.SaveData;
        var wasSeen = save.PrehistoryShown.Value;
        if (save.LogFirstLaunchStep.Value == 2)
        {
            save.LogFirstLaunchStep.Value = 3;
            App.Controllers.StatisticController.LogEvent("TutSt2");
        }
        save.PrehistoryShown.Value = true;
        save.Save();
        if (wasSeen) UIManager.ChangeScreen<HomeLoaderScreen>();
        else if (App.Models.Map.GetLocations().Find(static location => location.Number == 1) is { } first) App.Controllers.Locations.Play(first);
    }
}
