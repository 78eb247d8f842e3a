using System.Globalization;

namespace Core;

/// <summary>Turns text keys into texts of the current language.</summary>
public static class Language
{
    sealed class Table
    {
        public Dictionary<string, LanguageData> Texts = [];
        public LanguagesList Type;
        public Action? Changed;
    }

    static Table Current => Host.One<Table>();

    public static LanguagesList Type => Current.Type;

    public static event Action? ChangeLanguageEvent
    {
        add => Current.Changed += value;
        remove => Current.Changed -= value;
    }

    /// <summary>A key without a text is shown itself. Placeholders such as "{0}" are only filled when there are arguments.</summary>
    public static string Translate(string text, params object[]? arguments)
    {
        if (Current.Texts.TryGetValue(text, out var known)) text = known.GetText(Type);
        else Log.Warning($"Translation [{text}] not found!");
        return arguments is { Length: > 0 } ? string.Format(CultureInfo.InvariantCulture, text, arguments) : text;
    }

    public static string Translate(this LocalizationFieldKey key, params object[]? arguments) => Translate(key.ToString(), arguments);

    public static void SetTranslations(LanguagesList type)
    {
        Current.Type = type;
        Current.Changed.SafeInvoke();
    }

    /// <summary>Replaces the table. Of two texts with one key the first counts.</summary>
    public static void SetTranslations(LanguagesList type, IEnumerable<LanguageData> rows)
    {
        Current.Texts = [];
        foreach (var row in rows) Current.Texts.TryAdd(row.Key, row);
        SetTranslations(type);
    }
}
