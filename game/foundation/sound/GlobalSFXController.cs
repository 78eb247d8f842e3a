namespace Core;

/// <summary>Plays sounds by their names, and the music behind them.</summary>
public sealed class GlobalSFXController(AudioMixerController volumes)
{
    const float MusicFade = .5f;

    readonly Mixer mixer = Host.One<Mixer>();
    Sound? music;

    /// <summary>The callback hears the end exactly once, never inside this call; a sound that loops ends when it is stopped.</summary>
    public void PlaySound(string? clip, Action? onComplete = null, bool loop = false)
    {
        if (clip == null)
        {
            Log.Warning("Play Sound Error: clip is null");
            return;
        }
        var sound = mixer.Play(mixer.Clip(clip), volumes.GetChanel(AudioMixerGroupType.UI_SOUNDS), loop);
        if (onComplete != null) sound.Then(onComplete);
    }

    /// <summary>Ends every playing of this sound.</summary>
    public void StopSound(string clip)
    {
        foreach (var sound in mixer.Playing)
            if (sound.Clip.Name == clip) sound.Stop();
    }

    /// <summary>Goes over to another piece; one that is playing already goes on.</summary>
    public void PlayMusic(string clip)
    {
        if (music?.Clip.Name == clip) return;
        music?.Stop(MusicFade);
        music = mixer.Play(mixer.Clip(clip), volumes.GetChanel(AudioMixerGroupType.MUSIC), loops: true);
    }

    /// <summary>Lets the music step back behind something else; 0 decibels bring it back.</summary>
    public void FadeMusic(float decibels, float seconds) => music?.Fade(decibels, seconds);
}
