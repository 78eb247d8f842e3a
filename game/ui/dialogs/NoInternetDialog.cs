namespace Core.UI;

/// <summary>Something needs the network, and there is none. It needs no context.</summary>
public sealed class NoInternetDialog : OkDialog
{
    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        InfoText.Show(LocalizationFieldKey.TXT_NoInternet);
    }
}
