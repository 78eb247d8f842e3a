/*
 * Passes a text to and from the settings as it is, without conversion or check.
 */
namespace Core;

public sealed class LocalSaveString(string key, string defaultValue = "") : LocalSaveObject<string>(key, defaultValue)
{
    protected override string GetSavedValue(string defaultValue) => Settings.GetText(Key, defaultValue);

    protected override void SetValue(string newValue) => Settings.Set(Key, newValue);
}
