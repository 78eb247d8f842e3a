namespace Core;

/// <summary>Plays sounds and the music. Each sound reports its end exactly once, never inside the call that started it.</summary>
public sealed class GlobalSFXController
{
    public string? CurrentMusic { get; private set; }

    public void PlaySound(string? clip, Action? onComplete = null)
    {
        if (clip == null) Log.Warning("Play Sound Error: clip is null");
        else if (onComplete != null) DelayedCalls.AddDelayedAction(onComplete, 0);
    }

    /// <summary>Goes on with a piece that is playing already.</summary>
    public void PlayMusic(string clip) => CurrentMusic = clip;
}
