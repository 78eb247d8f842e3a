/*
 * Gives callers short forms for opening and closing dialogs and passes each on to the
 * DialogManager, which holds the state. Forms without a transition use AlphaTransition, and those
 * without a band use Average. Closing by class first looks the dialog up among the open ones and
 * then takes the same path as closing by instance.
 */
namespace Core.UI.Manager;

public static partial class UIManager
{
    /// <summary>
    /// The dialog comes back already listed and with its transition started; listeners of
    /// DialogChanged have run before the caller gets it.
    /// </summary>
    public static D OpenDialog<D>(float duration = DIALOG_SHOW_DURATION) where D : BaseDialog, new() => OpenDialog<D, AlphaTransition>(duration);

    public static D OpenDialog<D>(DialogOrderLevel order, float duration = DIALOG_SHOW_DURATION) where D : BaseDialog, new() =>
        OpenDialog<D, AlphaTransition>(order, duration);

    public static D OpenDialog<D, T>(float duration = DIALOG_SHOW_DURATION) where D : BaseDialog, new() where T : TransitionBase, new() =>
        DialogManager.OpenDialog<D, T>(duration);

    /// <summary>
    /// The band sets the drawing order: the first Average dialog gets 51, the next 52, and the
    /// first High one 10001. Low does not count up and stays at 29.
    /// </summary>
    public static D OpenDialog<D, T>(DialogOrderLevel order,
        float duration = DIALOG_SHOW_DURATION) where D : BaseDialog, new() where T : TransitionBase, new() =>
        DialogManager.OpenDialog<D, T>(duration, order);

    [Spare] public static IEnumerator<Wait> OpenDialogAsync<D, T>(
        Action<D> openCallback, float duration = DIALOG_SHOW_DURATION, DialogOrderLevel order = DialogOrderLevel.Average)
        where D : BaseDialog, new() where T : TransitionBase, new() =>
        DialogManager.OpenDialogAsync<D, T>(duration, openCallback, order);

    /// <summary>Opens a dialog whose template was loaded before.</summary>
    [Spare] public static IEnumerator<Wait> OpenDialogWithPrefab<D, T>(Action<D> callback, float duration = DIALOG_SHOW_DURATION)
        where D : BaseDialog, new() where T : TransitionBase, new() =>
        DialogManager.OpenDialogFromPrefab<D, T>(duration, callback);

    /// <summary>
    /// Only readies the template and hands its path to the callback a step later; no dialog is
    /// made.
    /// </summary>
    [Spare]
    public static IEnumerator<Wait> LoadResourceAsync<D>(Action<string> loadCallback) where D : BaseDialog =>
        DialogManager.LoadResourceAsync<D>(loadCallback);

    /// <summary>
    /// Null, or a dialog that is already closing, is passed over by the DialogManager.
    /// </summary>
    public static void CloseDialog(BaseDialog? view, float duration = DIALOG_SHOW_DURATION) => CloseDialog<AlphaTransition>(view, duration);

    public static void CloseDialog<T>(BaseDialog? view, float duration = DIALOG_SHOW_DURATION) where T : TransitionBase, new() =>
        DialogManager.CloseDialog<T>(view, duration);

    /// <summary>Closes the dialog of this class that was opened last, if there is one.</summary>
    public static void CloseDialog<D>(float duration = DIALOG_SHOW_DURATION) where D : BaseDialog => CloseDialog<D, AlphaTransition>(duration);

    /// <summary>
    /// OfType also takes derived classes, so asking for NativeDialogPP can close a
    /// NativeConsentDialog. A dialog stays in the list until its transition ends, so a second call
    /// in that time finds the same one and does nothing.
    /// </summary>
    public static void CloseDialog<D, T>(float duration = DIALOG_SHOW_DURATION) where D : BaseDialog where T : TransitionBase, new() =>
        CloseDialog<T>(DialogManager.Dialogs.OfType<D>().LastOrDefault(), duration);

    /// <summary>Ends the dialog at once, also one that ignores the end of its screen.</summary>
    public static void ForceCloseDialog(BaseDialog view) => DialogManager.ForceClose(view);
}
