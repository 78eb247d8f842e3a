namespace Gameplay.GoldenPot;

/// <summary>The pot at the side of the map, with what it holds. It is there only while there is a pot.</summary>
public sealed class GoldenPotButton : Component
{
    [Bind] readonly Label currentValueText = null!;
    [Bind] readonly Button button = null!;
    [Bind] readonly SceneObject activeState = null!, inactiveState = null!;

    GoldenPotGameEvent? shown;

    static GoldenPotManager Manager => App.GoldenPotManager;

    protected override void OnCreated()
    {
        button.Clicked += ShowDialog;
        Manager.GameEventStartedEvent += Follow;
        Manager.GameEventEndedEvent += Follow;
        Follow();
    }

    static void ShowDialog() => Manager.GameEvent?.ShowPotDialog();

    void Follow()
    {
        if (shown != null) shown.ProgressOfGameEventHasUpdatedEvent -= RefreshState;
        shown = Manager.GameEvent;
        if (shown != null) shown.ProgressOfGameEventHasUpdatedEvent += RefreshState;
        RefreshState(shown?.Progress);
    }

    void RefreshState(GoldenPotGameEventProgress? progress)
    {
        Object.IsOn = shown is { IsActive: true };
        if (progress == null) return;
        var isFull = progress.CurrentState == GoldenPotGameEvent.PotState.FULL;
        currentValueText.Text = isFull ? LocalizationFieldKey.full_word.Translate() : $"{progress.CurrentValue}";
        activeState.IsOn = isFull || progress.CurrentState == GoldenPotGameEvent.PotState.MIN_VALUE_COLLECTED;
        inactiveState.IsOn = !activeState.IsOn;
    }
}
