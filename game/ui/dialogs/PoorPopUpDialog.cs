namespace Core.UI;

/// <summary>A dialog with nothing but a text.</summary>
public abstract class PoorPopUpDialog : BaseDialog
{
    [Bind] protected readonly TextTranslator InfoText = null!;

    public void Initialize(LocalizationFieldKey info, params object[] arguments) => InfoText.Show(info, arguments);
}
