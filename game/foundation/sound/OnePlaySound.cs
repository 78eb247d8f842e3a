namespace Core;

/// <summary>Plays one sound at a time, so that a burst of equal events sounds like one. What comes too early is dropped.</summary>
public sealed class OnePlaySound(GlobalSFXController sfx, IReadOnlyList<string>? soundsLibrary = null)
{
    double freeAt;
    bool isPlaying;

    /// <summary>Plays the sound of the library at this index, or any of them when there is none.</summary>
    public void Play(float waiteDelay, int playIndex = -1)
    {
        if (soundsLibrary is not { Count: > 0 } clips) return;
        Play(playIndex >= 0 && playIndex < clips.Count ? clips[playIndex] : clips[Host.Current.Random.Next(clips.Count)], waiteDelay);
    }

    /// <summary>The next one can start after so many seconds of game time, or without a pause when this one has ended.</summary>
    public void Play(string clip, float waiteDelay)
    {
        var now = Host.Current.Clock.Time;
        if (isPlaying || now < freeAt) return;
        freeAt = now + waiteDelay;
        if (waiteDelay > 0)
        {
            sfx.PlaySound(clip);
            return;
        }
        isPlaying = true;
        sfx.PlaySound(clip, () => isPlaying = false);
    }
}
