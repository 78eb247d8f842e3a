/// <summary>The player chooses one of the made-up people: to be that one, or to invite it.</summary>
public sealed class PracticeFriendsDialog : DataContextDialog<IReadOnlyList<PracticePerson>>
{
    [Bind] readonly ItemsGenerator people = null!;
    [Bind] readonly TextTranslator titleText = null!;
    [Bind] readonly Button closeButton = null!;

    PracticePerson? chosen;

    /// <summary>The answer comes when the dialog has gone; it is null when nobody was chosen.</summary>
    public static void Ask(IReadOnlyList<PracticePerson> people, Action<PracticePerson?> answer, LocalizationFieldKey? title = null)
    {
        var dialog = UIManager.OpenDialog<PracticeFriendsDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        if (title is { } key) dialog.titleText.SetKey(key);
        dialog.Initialize(people);
        dialog.OnHideEndEvent += _ => answer(dialog.chosen);
    }

    protected override void OnCreated() => AddController(closeButton, Close);

    protected override void OnInitialize()
    {
        titleText.Translate();
        foreach (var button in people.Generate<PracticeFriendButton, PracticePerson>(ContextData))
            AddController(button.Object.Get<Button>()!, () => Choose(button.ContextData));
    }

    protected override void OnBackButton() => Close();

    void Choose(PracticePerson person)
    {
        if (IsClosing) return;
        chosen = person;
        Close();
    }
}
