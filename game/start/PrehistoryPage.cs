using SkiaSharp;

/// <summary>One page of the story, whose pictures come to light one by one.</summary>
public sealed class PrehistoryPage : Component
{
    const float NEXT_SLIDE_PAUSE = 2, SLIDE_FADE_DURATION = .5f, WidthToHeight = .75f;

    /// <summary>
    /// A picture slides in from the side, and shows slowly more while it is looked at. It is so near at first that its frame stays filled.
    /// </summary>
    const float SlideWay = 24, FirstScale = 1.1f, WideningSeconds = 9;

    /// <summary>What is still to come lies in the dark.</summary>
    static readonly SKColor startColor = new(0xFF2C2148);

    [Bind] readonly List<Sprite> pageSteps = null!;

    /// <summary>Seconds for which each picture is seen, however hasty the player is.</summary>
    const float Glance = .6f;

    int currentStep;
    double seenAt;

    /// <summary>The page is done, and the next may come.</summary>
    public event Action? OnPageFinished;

    /// <summary>The last picture comes to light.</summary>
    public event Action? OnPageFullyOpened;

    /// <summary>The last picture that came to light has been seen.</summary>
    public bool IsSeen => Object.Host.Clock.RealTime >= seenAt;

    /// <param name="hidden">Seconds until the player can see it.</param>
    public void Begin(float hidden = 0)
    {
        Object.IsOn = true;
        FixSize();
        foreach (var (i, picture) in pageSteps.Index())
        {
            picture.Colour = startColor;
            picture.Object.Position += Way(i);
            picture.Object.Scale = new(FirstScale);
        }
        currentStep = 0;
        ShowNextStep(manually: false);
        seenAt += hidden;
    }

    /// <summary>Shows the next picture now. When all are shown, only the player turns the page by this.</summary>
    public void ShowNextStep(bool manually)
    {
        StopRoutines();
        if (currentStep + 1 == pageSteps.Count) OnPageFullyOpened.SafeInvoke();
        if (currentStep < pageSteps.Count)
        {
            Present(pageSteps[currentStep], currentStep);
            currentStep++;
            seenAt = Object.Host.Clock.RealTime + Glance;
            Run(WaitForNextStep());
        }
        else if (manually) OnPageFinished.SafeInvoke();
    }

    static Vector2 Way(int number) => new(number % 2 == 0 ? -SlideWay : SlideWay, 0);

    static void Present(Sprite picture, int number)
    {
        var (thing, sounds) = (picture.Object, App.Media.Config.UISounds);
        thing.MoveTo(thing.Position - Way(number), SLIDE_FADE_DURATION).Eased(Ease.OutQuad).InRealTime();
        thing.ScaleTo(1, WideningSeconds).InRealTime();
        picture.ColourTo(SKColors.White, SLIDE_FADE_DURATION).InRealTime();
        App.Media.Sfx.PlaySound(number switch { 0 => sounds.StoryPicture1, 1 => sounds.StoryPicture2, _ => sounds.StoryPicture3 });
    }

    /// <summary>Scales the page into its room, so that it is seen whole on every screen.</summary>
    void FixSize()
    {
        var page = Object.Children[0];
        var (room, size) = (Object.Lay().Size, page.Lay().Size);
        var width = Math.Min(room.X, WidthToHeight * room.Y);
        page.Scale = new(Math.Min(1, width / size.X));
    }

    IEnumerator<Wait> WaitForNextStep()
    {
        yield return Wait.RealSeconds(NEXT_SLIDE_PAUSE);
        ShowNextStep(manually: false);
    }
}
