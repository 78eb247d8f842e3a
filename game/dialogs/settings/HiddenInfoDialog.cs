/// <summary>What the game has noted about its services, one source at a time. For its makers, also in players' builds.</summary>
public sealed class HiddenInfoDialog : BaseDialog
{
    [Bind] readonly List<HiddenInfoFilterButton> filterButtons = null!;
    [Bind] readonly ItemsGenerator logsContent = null!;
    [Bind] readonly Button okButton = null!, copyButton = null!;

    List<string> shown = [];

    protected override void OnCreated()
    {
        for (var i = 0; i < filterButtons.Count; i++)
        {
            filterButtons[i].Initialize((HiddenInfoSource)i);
            filterButtons[i].OnSourceSelected += ShowInfo;
        }
        AddController(okButton, Close);
        AddController(copyButton, () => Host.One<Device>().Copy(string.Join('\n', shown.Select(static line => new Markup(line).Text))));
    }

    void ShowInfo(HiddenInfoSource source)
    {
        shown = App.Models.HiddenInfo.GetInfo(source);
        logsContent.Clear();
        foreach (var line in shown) logsContent.Generate<Line>().Show(line);
    }

    sealed class Line : Component
    {
        public void Show(string text)
        {
            var label = Object.Get<Label>()!;
            label.Text = text;
            if (text.StartsWith("<b>", StringComparison.Ordinal)) label.Style = label.Style.Bold;
        }
    }
}
