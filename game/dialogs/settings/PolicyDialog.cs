using System.Xml.Linq;

/// <summary>The privacy policy in the player's language, for computers that open no pages.</summary>
public sealed class PolicyDialog : BaseDialog
{
    [Bind] readonly ItemsGenerator lines = null!;
    [Bind] readonly Button okButton = null!;

    protected override void OnCreated()
    {
        AddController(okButton, Close);
        foreach (var part in Read().Descendants())
            if (part.Name.LocalName is "h1" or "h2" or "p" or "li") lines.Generate<Paragraph>().Show(part);
    }

    protected override void OnBackButton() => Close();

    /// <summary>The page has a section for each language, in their order.</summary>
    static XElement Read()
    {
        var page = Host.One<Content>().Text("texts/privacy.html") ?? "";
        var sections = page.Split("<section").Skip(1)
            .Select(static text => "<section" + text[..text.IndexOf("</section>", StringComparison.Ordinal)] + "</section>").ToList();
        return sections.Count == 0 ? new("section") : XElement.Parse(sections[Math.Min((int)Language.Type, sections.Count - 1)]);
    }

    sealed class Paragraph : Component
    {
        public void Show(XElement part)
        {
            var label = Object.Get<Label>()!;
            label.Text = part.Name == "li" ? $"• {part.Value}" : part.Value;
            if (part.Name.LocalName is "h1" or "h2") label.Style = label.Style.Bold with { Size = part.Name == "h1" ? 56 : 44 };
        }
    }
}
