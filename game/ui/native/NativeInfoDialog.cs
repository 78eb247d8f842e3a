/*
 * Fills the notice from its data and adds one button for each answer in the list, translating the
 * texts on the way if the data says that they are keys.
 */
namespace Core.UI;

/// <summary>A notice with a title, a text and a row of answers.</summary>
public sealed class NativeInfoDialog : NativeDialog<NativeInfoDialogData>
{
    [Bind] readonly DialogOverlay overlayComponent = null!;
    [Bind] readonly Label titleText = null!, description = null!;

    protected override void OnInitialize()
    {
        overlayComponent.Enabled = ContextData.IsUseBackButton;
        (titleText.Text, description.Text) = (Say(ContextData.Title), Say(ContextData.Description));
        // The copy made by with leaves the caption in the data untouched.
        foreach (var button in ContextData.buttons) AddButton(button with { caption = Say(button.caption) });
    }

    protected override void OnBackButton()
    {
        if (ContextData.IsUseBackButton) Close();
    }

    string Say(string text) => ContextData.UseTranslation ? Language.Translate(text) : text;
}
