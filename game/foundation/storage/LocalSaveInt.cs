namespace Core;

/// <summary>A stored number that can't be, as a damaged file may hold, is read as the nearest that can.</summary>
public sealed class LocalSaveInt(string key, int defaultValue = 0, int least = int.MinValue,
    int most = int.MaxValue) : LocalSaveObject<int>(key, defaultValue)
{
    protected override int GetSavedValue(int defaultValue) => Math.Clamp(Settings.GetInt(Key, defaultValue), least, most);

    protected override void SetValue(int newValue) => Settings.Set(Key, newValue);
}
