/// <summary>The line in which a text to search for is written.</summary>
public sealed class FilterPanel : Component
{
    [Bind] readonly TextEntry inputField = null!;
    [Bind] readonly Button cleanButton = null!;
    [Bind] readonly Toggle caseSensitiveToggle = null!;

    public event Action? FilterChangeEvent;

    /// <summary>
    /// Taken straight from the input field, so there is no copy that could differ from what is
    /// written there.
    /// </summary>
    public string Filter => inputField.Text;
    public bool CaseSensitive => caseSensitiveToggle.IsOn;

    protected override void OnCreated()
    {
        cleanButton.Clicked += () => inputField.Text = "";
        // The new text is not passed on. Listeners read Filter and CaseSensitive themselves, so
        // one event serves both widgets.
        inputField.Changed += _ => FilterChangeEvent.SafeInvoke();
        caseSensitiveToggle.Changed += _ => FilterChangeEvent.SafeInvoke();
    }
}
