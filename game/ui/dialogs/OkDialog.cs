namespace Core.UI;

/// <summary>A message with one button.</summary>
public class OkDialog : DataContextDialog<LocalizationFieldKey>
{
    [Bind] readonly Button OkButton = null!;
    [Bind] protected readonly TextTranslator InfoText = null!;

    object[]? textArguments;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Below;

    /// <summary>Opens over everything that is seen.</summary>
    public static OkDialog Tell(LocalizationFieldKey text, params object[] arguments)
    {
        var dialog = UIManager.OpenDialog<OkDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        dialog.SetTextArguments(arguments);
        dialog.Initialize(text);
        return dialog;
    }

    /// <summary>What fills the text's placeholders; to be set before the dialog is initialized.</summary>
    public void SetTextArguments(params object[] arguments) => textArguments = arguments;

    public override void Close()
    {
        base.Close();
        textArguments = null;
    }

    protected override void OnCreated() => AddController(OkButton, Close);

    protected override void OnInitialize() => InfoText.Show(ContextData, textArguments);

    protected override void OnBackButton() => Close();
}
