/// <summary>Loads the game's texts and remembers the player's language.</summary>
public sealed class LocalizationController
{
    const string File = "texts/localization.xml";

    public void Initialize()
    {
        if (Host.One<Content>().Xml(File) is { } texts) Language.SetTranslations(LanguagesList.Eng, texts.Elements("textItem").Select(LanguageData.ParseXml));
    }

    public void SetNextLanguage()
    {
        var language = App.SaveData.CurrentLang;
        language.Value = (language.Value + 1) % Enum.GetValues<LanguagesList>().Length;
        Language.SetTranslations((LanguagesList)language.Value);
    }
}
