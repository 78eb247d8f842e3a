namespace Core;

/// <summary>Stored as 1 or 0; any other number reads as false.</summary>
public sealed class LocalSaveBool(string key, bool defaultValue = false) : LocalSaveObject<bool>(key, defaultValue)
{
    protected override bool GetSavedValue(bool defaultValue) => Settings.GetInt(Key, defaultValue ? 1 : 0) == 1;

    protected override void SetValue(bool newValue) => Settings.Set(Key, newValue ? 1 : 0);
}
