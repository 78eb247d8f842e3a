/// <summary>Tells the player something and waits for an OK.</summary>
public sealed class InfoDialog : BasePopUpDialog
{
    [Bind] readonly Button OkButton = null!;
    [Bind] readonly TextTranslator OkButtonLabel = null!;

    public void SetButtons(LocalizationFieldKey okButtonLabel)
    {
        OkButtonLabel.SetKey(okButtonLabel);
        OkButtonLabel.ApplyTranslations();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        AddController(CloseButton, Close);
        AddController(OkButton, Close);
    }

    protected override void OnBackButton() => Close();
}
