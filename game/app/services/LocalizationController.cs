using System.Xml.Linq;

/// <summary>Loads the game's texts and remembers the player's language.</summary>
public sealed class LocalizationController
{
    const string File = "texts/localization.xml";

    public void Initialize()
    {
        if (Host.One<Content>().Text(File) is { } text)
            Language.SetTranslations(LanguagesList.Eng, XDocument.Parse(text).Root!.Elements("textItem").Select(LanguageData.ParseXml));
    }

    public void SetNextLanguage()
    {
        var language = App.SaveData.CurrentLang;
        language.Value = (language.Value + 1) % Enum.GetValues<LanguagesList>().Length;
        Language.SetTranslations((LanguagesList)language.Value);
    }
}
