public sealed class LocalSaveFloat(string key, float defaultValue = 0) : LocalSaveObject<float>(key, defaultValue)
{
    protected override float GetSavedValue(float defaultValue) => Settings.GetFloat(Key, defaultValue);

    protected override void SetValue(float newValue) => Settings.Set(Key, newValue);
}
