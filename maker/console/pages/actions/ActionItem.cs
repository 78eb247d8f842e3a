/*
 * Runs a registered action on a click and lets the title of its row flash. UpdateData has to be
 * called before the first click, because the click uses the action stored there.
 */
using SkiaSharp;

/// <summary>The button of an action; its title flashes when the action is done.</summary>
public sealed class ActionItem : TableItem
{
    const float FlashSeconds = .2f;

    static readonly SKColor defaultColor = SKColors.White, executingColor = new(255, 235, 4);

    [Bind] readonly Label titleText = null!;

    DebugActionDataBase debugActionData = null!;

    public void UpdateData(DebugActionDataBase data)
    {
        debugActionData = data;
        UpdateView();
    }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += ExecuteAction;

    /// <summary>
    /// A row that is shown again starts in the plain colour, even if it was hidden in the middle of
    /// a flash.
    /// </summary>
    protected override void OnEnabled() => titleText.Colour = defaultColor;

    void UpdateView() => titleText.Text = debugActionData.Title;

    void ExecuteAction()
    {
        debugActionData.Execute();
        // Ends a flash that is still running. Otherwise a second click within .2 seconds would
        // have its colour taken back early by the first routine.
        StopRoutines();
        Run(ExecuteIndication());
        // The title is read again because a switching action has a new one after Execute.
        UpdateView();
    }

    IEnumerator<Wait> ExecuteIndication()
    {
        titleText.Colour = executingColor;
        yield return Wait.RealSeconds(FlashSeconds);
        titleText.Colour = defaultColor;
    }
}
