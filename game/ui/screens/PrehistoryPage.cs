using SkiaSharp;

namespace Core.UI;

/// <summary>One page of the story, whose pictures come to light one by one.</summary>
public sealed class PrehistoryPage : Component
{
    const float NEXT_SLIDE_PAUSE = 2, SLIDE_FADE_DURATION = .5f, WidthToHeight = .75f;

    /// <summary>How a picture looks that has not been told yet.</summary>
    static readonly SKColor startColor = new(18, 18, 18);

    [Bind] readonly List<Sprite> pageSteps = null!;

    int currentStep;

    /// <summary>The page is done, and the next may come.</summary>
    public event Action? OnPageFinished;

    /// <summary>The last picture comes to light.</summary>
    public event Action? OnPageFullyOpened;

    public void Begin()
    {
        Object.IsOn = true;
        FixSize();
        foreach (var picture in pageSteps) picture.Colour = startColor;
        currentStep = 0;
        ShowNextStep(manually: false);
    }

    /// <summary>Shows the next picture now. When all are shown, only the player turns the page by this.</summary>
    public void ShowNextStep(bool manually)
    {
        StopRoutines();
        if (currentStep + 1 == pageSteps.Count) OnPageFullyOpened?.Invoke();
        if (currentStep < pageSteps.Count)
        {
            pageSteps[currentStep++].ColourTo(SKColors.White, SLIDE_FADE_DURATION).InRealTime();
            Run(WaitForNextStep());
        }
        else if (manually) OnPageFinished?.Invoke();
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
