namespace Core.UI.Manager;

/// <summary>The open dialogs, one over the other, each in the band it was opened in.</summary>
public sealed class DialogManager : BaseManager
{
    /// <summary>The order of the last dialog in each band. They only rise, so that a new dialog always lies over the older ones.</summary>
    readonly int[] dialogOrders = [29, 50, 10000, 11000];
    readonly List<BaseDialog> dialogs = [];
    Action<string>? dialogChanged, dialogClosed;

    /// <summary>Raised with the name of a dialog's class when it opens.</summary>
    public event Action<string>? DialogChanged { add => dialogChanged = dialogChanged.With(value); remove => dialogChanged -= value; }

    /// <summary>Raised with the name of a dialog's class when it has closed by itself.</summary>
    public event Action<string>? OnDialogClosed { add => dialogClosed = dialogClosed.With(value); remove => dialogClosed -= value; }

    /// <summary>The open dialogs, oldest first.</summary>
    public List<BaseDialog> Dialogs => [.. dialogs.Where(dialog => dialog.IsAlive)];

    public bool DialogsShown => dialogs.Exists(dialog => dialog.IsAlive);

    public BaseDialog? TopDialog { get; private set; }

    /// <summary>How dark it is behind the top dialog, from 0 to 1.</summary>
    public static float Dusk => Backdrop.Dim;

    /// <summary>As the first of all views it is drawn just before the dialog whose order it has.</summary>
    static Backdrop Backdrop =>
        UiTransform.Child(nameof(Backdrop))?.Get<Backdrop>() ?? new SceneObject(nameof(Backdrop), UiTransform) { SiblingIndex = 0 }.Add<Backdrop>();

    public D OpenDialog<D, T>(float showDuration,
        DialogOrderLevel order = DialogOrderLevel.Average) where D : BaseDialog, new() where T : TransitionBase, new() =>
        InitDialog<D, T>(CreateView<D>(), showDuration, order);

    public IEnumerator<Wait> OpenDialogAsync<D, T>(float showDuration, Action<D> openCallback, DialogOrderLevel order = DialogOrderLevel.Average)
        where D : BaseDialog, new() where T : TransitionBase, new()
    {
        yield return Wait.For(CreateViewAsync<D>(dialog => openCallback(InitDialog<D, T>(dialog, showDuration, order))));
    }

    /// <summary>Opens the dialog a step after it was made.</summary>
    public IEnumerator<Wait> OpenDialogFromPrefab<D, T>(float showDuration, Action<D> callback, DialogOrderLevel order = DialogOrderLevel.Average)
        where D : BaseDialog, new() where T : TransitionBase, new()
    {
        var dialog = CreateView<D>();
        yield return Wait.Step;
        callback(InitDialog<D, T>(dialog, showDuration, order));
    }

    public D InitDialog<D, T>(D dialog, float showDuration, DialogOrderLevel order) where D : BaseDialog where T : TransitionBase, new()
    {
        if (order != DialogOrderLevel.Low) dialogOrders[(int)order]++;
        (dialog.Canvas.Layer, dialog.Canvas.Order) = (SORTING_LAYER, dialogOrders[(int)order]);
        Shade.Of(dialog)?.Lend();
        TransitionManager.Show<T>(dialog, showDuration);
        dialogs.Add(dialog);
        UIManager.UpdateActive();
        // A listener that fails must not keep the dialog from being filled.
        dialogChanged.SafeInvoke(dialog.GetType().Name);
        return dialog;
    }

    /// <summary>Asking twice is harmless.</summary>
    public void CloseDialog<T>(BaseDialog? dialog, float hideDuration) where T : TransitionBase, new()
    {
        if (!dialog.Exists() || dialog.IsClosing) return;
        dialog.IsClosing = true;
        TransitionManager.Hide<T>(dialog, hideDuration).OnFinish += _ => Remove(dialog);
        UIManager.UpdateActive();
    }

    /// <summary>Ends the dialog at once: no sound, no motion and no event.</summary>
    public void ForceClose(BaseDialog dialog)
    {
        if (!dialogs.Remove(dialog)) return;
        TransitionManager.StopAllTweeners(dialog);
        dialog.HideEnd();
        UIManager.UpdateActive();
    }

    /// <summary>Ends every dialog that does not refuse it.</summary>
    public void CloseAll()
    {
        foreach (var dialog in Dialogs) dialog.ForceClose();
    }

    /// <summary>The same behind a closed door: nothing of them is left when it opens.</summary>
    internal void EndAll()
    {
        CloseAll();
        Backdrop.Finish();
    }

    protected override string GetViewFolderPath() => "Prefabs/UI/Dialogs/";

    /// <summary>The last dialog is the top one. While the only one closes, there is none any more.</summary>
    internal void UpdateTop()
    {
        dialogs.RemoveAll(dialog => !dialog.IsAlive);
        TopDialog = dialogs is [{ IsClosing: true }] or [] ? null : dialogs[^1];
        foreach (var dialog in dialogs) dialog.Active = dialog == TopDialog && !UIManager.ScreenManager.IsCovered;
        if (TopDialog != null) Doubles.Part(dialogs, TopDialog);
        Backdrop.StandBehind(dialogs.FindLast(static dialog => !dialog.IsClosing && Shade.Of(dialog) != null));
    }

    void Remove(BaseDialog dialog)
    {
        if (!dialogs.Remove(dialog)) return;
        UIManager.UpdateActive();
        dialogClosed.SafeInvoke(dialog.GetType().Name);
    }
}
