/*
 * Fills its labels from the data and leads both buttons through Answer, which runs the action of
 * the chosen one and closes the dialog. Leaving by the back button, where the data allows it,
 * closes it without running either action.
 */
namespace Core.UI;

/// <summary>Asks for a permission in the plain manner of a notice. Both answers are equally easy to give, and it goes with the screen.</summary>
public sealed class ConsentDialog : DataContextDialog<TwoButtonDialogData>
{
    [Bind("OverlayComponent")] readonly DialogOverlay overlay = null!;
    [Bind("PositiveButton")] readonly Button positiveButton = null!;
    [Bind("NegativeButton")] readonly Button negativeButton = null!;
    [Bind("TitleText")] readonly Label title = null!;
    [Bind("Description")] readonly Label description = null!;
    [Bind("PositiveButtonText")] readonly Label positiveText = null!;
    [Bind("NegativeButtonText")] readonly Label negativeText = null!;

    protected override void OnCreated()
    {
        // The data is read when the button is clicked, not when the controller is added.
        AddController(positiveButton, () => Answer(ContextData.OnOneButton));
        AddController(negativeButton, () => Answer(ContextData.OnSecondButton));
    }

    protected override void OnInitialize()
    {
        // The overlay follows the same flag as OnBackButton, so the two agree on whether an answer
        // is required.
        overlay.Enabled = ContextData.IsUseBackButton;
        (title.Text, description.Text) = (Say(ContextData.Title), Say(ContextData.Description));
        (positiveText.Text, negativeText.Text) = (Say(ContextData.OneButton), Say(ContextData.SecondButton));
    }

    protected override void OnBackButton()
    {
        if (ContextData.IsUseBackButton) Close();
    }

    void Answer(Action? action)
    {
        // A second click while the dialog is on its way out must not run another action.
        if (IsClosing) return;
        action?.Invoke();
        Close();
    }

    string Say(string text) => ContextData.UseTranslation ? Language.Translate(text) : text;
}
