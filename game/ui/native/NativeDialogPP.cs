namespace Core.UI;

/// <summary>Asks the player to accept the privacy policy, which can be read first.</summary>
public class NativeDialogPP : NativeDialog<NativeDialogData>
{
    [Bind] readonly TextTranslator description = null!;
    [Bind] readonly Button buttonPP = null!;

    protected override void OnInitialize()
    {
        description.Show(ContextData.text);
        AddButton(ContextData.okButton);
        AddController(buttonPP, () => ContextData.linkActions[0]());
    }
}
