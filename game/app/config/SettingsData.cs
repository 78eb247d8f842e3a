/// <summary>The player's switches, and what kind of device this is.</summary>
public sealed class SettingsData
{
    /// <summary>The platform's number in the statistics.</summary>
    public const int PlatformId = CloudConfig.PlatformId;

    /// <summary>This is the first run of the installation.</summary>
    public bool IsFirstLaunch { get; private set; }

    /// <summary>The view is as wide as a tablet's.</summary>
    public bool IsPad => Host.Current.Screen.IsTablet;

    public bool HasMusic
    {
        get => App.SaveData.MusicEnabled.Value;
        set
        {
            App.SaveData.MusicEnabled.Value = value;
            if (value) App.Media.AudioMixerController.MusicVolumeOn();
            else App.Media.AudioMixerController.MusicVolumeOff();
        }
    }

    public bool HasSounds
    {
        get => App.SaveData.SoundEnabled.Value;
        set
        {
            App.SaveData.SoundEnabled.Value = value;
            if (value) App.Media.AudioMixerController.SoundVolumeOn();
            else App.Media.AudioMixerController.SoundVolumeOff();
        }
    }

    /// <summary>Applies the switches that were stored.</summary>
    public void Initialize()
    {
        (HasMusic, HasSounds) = (HasMusic, HasSounds);
        if (App.SaveData.WasFirstLaunch.Value) return;
        IsFirstLaunch = App.SaveData.WasFirstLaunch.Value = true;
        App.SaveData.LogFirstLaunchStep.Value = 1;
    }
}
