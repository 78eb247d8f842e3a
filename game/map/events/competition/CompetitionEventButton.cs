namespace Gameplay.Competition;

/// <summary>The contest at the side of the map, with the time that is left.</summary>
public sealed class CompetitionEventButton : Component
{
    [Bind] readonly Button button = null!;
    [Bind] readonly Label textTimer = null!;
    [Bind] readonly ClipPlayer animatorNoInternet = null!;

    CompetitionConfig.Data? data;
    Action? clicked;

    /// <param name="shown">Null hides the button.</param>
    public void Init(CompetitionConfig.Data? shown, Action onClick)
    {
        (data, clicked, Object.IsOn) = (shown, onClick, shown != null);
        if (data != null) Show(data.Left);
    }

    protected override void OnCreated()
    {
        button.Clicked += () => clicked?.Invoke();
        animatorNoInternet.First = CompetitionMotions.NoNetwork;
    }

    protected override void OnUpdate()
    {
        if (data?.Left is { } left && left > TimeSpan.Zero) Show(left);
        else
        {
            Object.IsOn = false;
            // The result is due.
            App.CompetitionManager.UpdateParseResult();
        }
    }

    void Show(TimeSpan left)
    {
        textTimer.Text = TextUtils.ToHours(left);
        animatorNoInternet.Object.IsOn = !App.CompetitionManager.UpdateSuccess;
    }
}
