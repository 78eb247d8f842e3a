namespace Core.UI;

/// <summary>Asks whether adverts may be personal. Both answers are equally easy to give.</summary>
public sealed class NativeConsentDialog : NativeDialogPP
{
    [Bind] readonly Button cancelGDPR = null!;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        AddController(cancelGDPR, () =>
        {
            ContextData.linkActions[1]();
            Close();
        });
    }
}
