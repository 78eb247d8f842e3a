public sealed class LocalSaveInt(string key, int defaultValue = 0) : LocalSaveObject<int>(key, defaultValue)
{
    protected override int GetSavedValue(int defaultValue) => Settings.GetInt(Key, defaultValue);

    protected override void SetValue(int newValue) => Settings.Set(Key, newValue);
}
