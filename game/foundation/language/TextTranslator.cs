namespace Core;

/// <summary>Keeps the label on the same object at the text of a key, also when the language changes.</summary>
public sealed class TextTranslator : Component
{
    const string NoKey = "_ERRoR_NoT_TransLated_";

    object[]? arguments;

    Label? Label => Object.Get<Label>();

    public string LanguageFieldKey { get; set; } = "";

    /// <summary>The text itself, without touching the label.</summary>
    public string Translation => Language.Translate(LanguageFieldKey, arguments);

    public void SetKey(LocalizationFieldKey key) => LanguageFieldKey = key.ToString();

    /// <summary>Shows another text. The values fill its placeholders.</summary>
    public void Show(LocalizationFieldKey key, params object[]? values) => Show(key.ToString(), values);

    public void Show(string key, params object[]? values)
    {
        LanguageFieldKey = key;
        ApplyTranslations(values);
    }

    [Spare] public void SetArguments(params object[] values) => ApplyTranslations(values);

    public void ApplyTranslations(params object[]? values)
    {
        arguments = values is { Length: > 0 } ? values : null;
        Translate();
    }

    public void Translate()
    {
        if (Label is { } label) label.Text = LanguageFieldKey.Length == 0 ? NoKey : Translation.Replace("{AND}", "&");
    }

    protected override void OnEnabled()
    {
        Language.ChangeLanguageEvent += Translate;
        Translate();
    }

    protected override void OnDisabled() => Language.ChangeLanguageEvent -= Translate;
}
