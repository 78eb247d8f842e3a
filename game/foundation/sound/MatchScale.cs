namespace Core;

/// <summary>The matches of one move climb a scale, clip by clip. Where it begins changes from move to move.</summary>
public sealed class MatchScale(GlobalSFXController sfx, IReadOnlyList<string> clips)
{
    const int Beginnings = 3;

    /// <summary>How far a cascade that has reached the top steps back.</summary>
    const int Back = 4;

    int began, next = -1;

    /// <summary>The player moves: the next match is the first again.</summary>
    public void Begin() => next = -1;

    public void Play(float pan = 0)
    {
        if (next < 0) next = began = (began + Host.Current.Random.Next(1, Beginnings)) % Beginnings;
        sfx.PlaySound(clips[next], pan: pan);
        if (++next == clips.Count) next -= Back + 1;
    }
}
