public sealed class RateUsThanksDialog : BaseDialog
{
    [Bind] readonly Button closeButton = null!, okButton = null!;

    protected override void OnCreated()
    {
        AddController(closeButton, Close);
        AddController(okButton, Close);
    }
}
