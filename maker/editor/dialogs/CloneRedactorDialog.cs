using SkiaSharp;

namespace Redactor;

/// <summary>Asks what a copy of a level is called, and whose it is.</summary>
public sealed class CloneRedactorDialog : BaseRedactorDialog
{
    [Bind] readonly Label infoText = null!;
    [Bind] readonly DropDown hubDropdown = null!;
    [Bind] readonly TextEntry inputField = null!;

    /// <summary>Raised with the name and the user.</summary>
    public event Action<string, string>? InputEvent;

    public void Initialize(ILevelData data, IReadOnlyList<string> hubs)
    {
        var hub = data.Hub!.Name;
        infoText.Text = $"Clone \"{data.Name}\" from hub \"{hub}\"";
        hubDropdown.Add(hubs);
        hubDropdown.Chosen = TextUtils.FindValue([.. hubs.Select(static name => name.ToLowerInvariant())], hub);
        hubDropdown.Object.IsOn = hubs.Count > 1;
        inputField.Text = data.Name;
    }

    protected override void OnConfirm()
    {
        if (inputField.Text == "") inputField.Object.Get<Box>()!.Colour = SKColors.Red;
        else InputEvent?.Invoke(inputField.Text, hubDropdown.Text);
    }
}
