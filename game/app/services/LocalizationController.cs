/// <summary>Loads the game's texts and remembers the player's language.</summary>
public sealed class LocalizationController
{
    const string File = "texts/localization.xml";

    Task<List<LanguageData>?>? reading;

    /// <summary>Begins to read the texts beside the start of the game.</summary>
    public void Prepare()
    {
        var content = Host.One<Content>();
        reading = Task.Run(() => content.Xml(File)?.Elements("textItem").Select(LanguageData.ParseXml).ToList());
    }

    public void Initialize()
    {
        if (reading == null) Prepare();
        if (reading!.GetAwaiter().GetResult() is { } texts) Language.SetTranslations(LanguagesList.Eng, texts);
        reading = null;
    }

    public void SetNextLanguage()
    {
        var language = App.SaveData.CurrentLang;
        language.Value = (language.Value + 1) % Enum.GetValues<LanguagesList>().Length;
        Language.SetTranslations((LanguagesList)language.Value);
    }
}
