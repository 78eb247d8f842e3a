namespace Core;

/// <summary>Plays one sound at a time, so that a burst of equal events sounds like one. What comes too early is dropped.</summary>
public sealed class OnePlaySound(GlobalSFXController sfx, IReadOnlyList<string>? soundsLibrary = null)
{
    double freeAt;
    bool isPlaying;
    int last = -1;

    bool IsFree => !isPlaying && Host.Current.Clock.Time >= freeAt;

    /// <summary>Plays the sound of the library at this index, or any but the last one when there is none.</summary>
    public void Play(float waiteDelay, int playIndex = -1)
    {
        if (soundsLibrary is not { Count: > 0 } clips) return;
        var index = playIndex >= 0 && playIndex < clips.Count ? playIndex : AnyOther(clips.Count);
        if (IsFree) last = index;
        Play(clips[index], waiteDelay);
    }

    /// <summary>The next one can start after so many seconds of game time, or without a pause when this one has ended.</summary>
    public void Play(string clip, float waiteDelay)
    {
        if (!IsFree) return;
        freeAt = Host.Current.Clock.Time + waiteDelay;
        if (waiteDelay > 0)
        {
            sfx.PlaySound(clip);
            return;
        }
        isPlaying = true;
        sfx.PlaySound(clip, () => isPlaying = false);
    }

    int AnyOther(int count)
    {
        var random = Host.Current.Random;
        if (last < 0 || count == 1) return random.Next(count);
        var other = random.Next(count - 1);
        return other < last ? other : other + 1;
    }
}
