namespace Core;

/// <summary>Read within its bounds, like <see cref="LocalSaveInt"/>; what is no number at all counts as missing.</summary>
public sealed class LocalSaveFloat(string key, float defaultValue = 0, float least = 0, float most = 1e9f) : LocalSaveObject<float>(key, defaultValue)
{
    protected override float GetSavedValue(float defaultValue) =>
        Settings.GetFloat(Key, defaultValue) is var stored && float.IsNaN(stored) ? defaultValue : Math.Clamp(stored, least, most);

    protected override void SetValue(float newValue) => Settings.Set(Key, newValue);
}
