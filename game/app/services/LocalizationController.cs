using System.Xml;
using System.Xml.Linq;

/// <summary>Loads the game's texts and remembers the player's language.</summary>
public sealed class LocalizationController
{
    const string File = "texts/localization.xml";

    Task<List<LanguageData>?>? reading;

    /// <summary>Begins to read the texts beside the start of the game.</summary>
    public void Prepare()
    {
        if (Host.One<Content>().Find(File) is { } file) reading = Task.Run(() => Read(file));
    }

    public void Initialize()
    {
        // What can't be read is reported by the second try.
        if ((reading?.GetAwaiter().GetResult() ?? Texts(Host.One<Content>().Xml(File))) is { } texts) Language.SetTranslations(LanguagesList.Eng, texts);
        reading = null;
    }

    static List<LanguageData>? Read(string file)
    {
        try
        {
            return Texts(XElement.Load(file));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or XmlException)
        {
            return null;
        }
    }

    static List<LanguageData>? Texts(XElement? table) => table?.Elements("textItem").Select(LanguageData.ParseXml).ToList();

    public void SetNextLanguage()
    {
        var language = App.SaveData.CurrentLang;
        language.Value = (language.Value + 1) % Enum.GetValues<LanguagesList>().Length;
        Language.SetTranslations((LanguagesList)language.Value);
    }
}
