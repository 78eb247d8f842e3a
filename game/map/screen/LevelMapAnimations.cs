/// <summary>Lets the map rest while a dialog has covered it for a while.</summary>
public sealed class LevelMapAnimations : Component
{
    const float Patience = .5f;

    readonly List<AnimationPlayer> resting = [];

    protected override void OnEnabled()
    {
        UIManager.DialogManager.DialogChanged += OnDialogOpened;
        UIManager.DialogManager.OnDialogClosed += OnDialogClosed;
    }

    protected override void OnDisabled()
    {
        UIManager.DialogManager.DialogChanged -= OnDialogOpened;
        UIManager.DialogManager.OnDialogClosed -= OnDialogClosed;
        Resume();
    }

    void OnDialogOpened(string name) => DelayedCalls.AddDelayedAction(Pause, Patience);

    void OnDialogClosed(string name)
    {
        if (!UIManager.DialogManager.DialogsShown) Resume();
    }

    void Pause()
    {
        if (!UIManager.DialogManager.DialogsShown || resting.Count > 0) return;
        resting.AddRange(Object.AllBelow<AnimationPlayer>().Where(player => player.IsPlaying));
        foreach (var player in resting) player.IsPaused = true;
    }

    void Resume()
    {
        foreach (var player in resting) player.IsPaused = false;
        resting.Clear();
    }
}
