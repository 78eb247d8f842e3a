/// <summary>Asks what the player needs help with, and begins a mail about it in the system's mail program.</summary>
public sealed class ContactSupportDialog : DataContextDialog<IReadOnlyList<ConntactSupportProblemData>>
{
    [Bind] readonly ItemsGenerator buttonContainer = null!;
    [Bind] readonly Button closeButton = null!;

    protected override void OnInitialize()
    {
        AddController(closeButton, Close);
        foreach (var button in buttonContainer.Generate<ContactSupportProblemButton, ConntactSupportProblemData>(ContextData))
            AddController(button.Object.Get<Button>()!, () => Host.One<Device>().Open(SupportMail.Address(button.ContextData)));
    }

    protected override void OnBackButton() => Close();
}
