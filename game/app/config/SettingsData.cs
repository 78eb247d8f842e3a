/// <summary>The player's switches, and what kind of device this is.</summary>
public sealed class SettingsData
{
    /// <summary>The platform's number in the statistics.</summary>
    public const int PlatformId = 0;

    /// <summary>This is the first run of the installation.</summary>
    public bool IsFirstLaunch { get; private set; }

    public bool HasMusic
    {
        get => App.SaveData.MusicEnabled.Value;
        set => App.SaveData.MusicEnabled.Value = value;
    }

    public bool HasSounds
    {
        get => App.SaveData.SoundEnabled.Value;
        set => App.SaveData.SoundEnabled.Value = value;
    }

    public void Initialize()
    {
        IsFirstLaunch = !App.SaveData.WasFirstLaunch.Value;
        App.SaveData.WasFirstLaunch.Value = true;
    }
}
