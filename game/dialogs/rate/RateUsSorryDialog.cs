/// <summary>Offers help to a player who isn't happy with the game.</summary>
public sealed class RateUsSorryDialog : BaseDialog
{
    [Bind] readonly Button closeButton = null!, supportButton = null!;

    protected override void OnCreated()
    {
        AddController(closeButton, Close);
        AddController(supportButton, () =>
        {
            Close();
            UIManager.OpenDialog<ContactSupportDialog>().Initialize(ConntactSupportProblemData.problems);
        });
    }
}
