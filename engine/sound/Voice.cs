namespace Engine;

/// <summary>
/// The part of a sound that the loudspeaker's thread works on. The game's thread only leaves wishes here; neither ever waits for the other.
/// </summary>
sealed class Voice(SoundClip clip, bool loops)
{
    /// <summary>Changes of volume are spread over a step, so that they are not heard as clicks.</summary>
    const int Ramp = SoundClip.Rate / Clock.StepsPerSecond;

    const float Full = 1f / 32768;

    volatile float wantedLeft, wantedRight, pitch = 1;
    volatile bool isSet, isStopping, isDone;

    float left, right, towardsLeft, towardsRight, changeLeft, changeRight;
    int ramp;
    double place;

    /// <summary>Nothing more will be heard of it.</summary>
    public bool IsDone => isDone;

    public void Set(float gain, float pan, float speed)
    {
        if (isStopping) return;
        (wantedLeft, wantedRight) = (gain * Math.Min(1, 1 - pan) * Full, gain * Math.Min(1, 1 + pan) * Full);
        pitch = speed;
        isSet = true;
    }

    public void Stop()
    {
        isStopping = true;
        isDone |= !isSet;
        (wantedLeft, wantedRight) = (0, 0);
    }

    /// <summary>Adds the next samples to a mix of two channels.</summary>
    public void AddTo(Span<float> mix)
    {
        if (isDone || !isSet || clip.Samples is not { Length: > 0 } samples) return;
        Aim();
        var (frames, speed) = (clip.Frames, (double)pitch);
        for (var i = 0; i < mix.Length; i += 2)
        {
            if (place >= frames)
            {
                if (!loops) break;
                place %= frames;
            }
            if (ramp > 0)
            {
                (left, right) = --ramp == 0 ? (towardsLeft, towardsRight) : (left + changeLeft, right + changeRight);
                if (ramp == 0 && isStopping) break;
            }
            var at = (int)place;
            var share = (float)(place - at);
            var next = at + 1 < frames ? at + 1 : loops ? 0 : at;
            mix[i] += (samples[2 * at] * (1 - share) + samples[2 * next] * share) * left;
            mix[i + 1] += (samples[2 * at + 1] * (1 - share) + samples[2 * next + 1] * share) * right;
            place += speed;
        }
        if (place >= frames && !loops || isStopping && ramp == 0) isDone = true;
    }

    /// <summary>Begins a ramp when another volume is wanted. A sound starts with its full volume, or its first stroke would be lost.</summary>
    void Aim()
    {
        var (wishLeft, wishRight) = (wantedLeft, wantedRight);
        if (place == 0 && ramp == 0) (left, right, towardsLeft, towardsRight) = (wishLeft, wishRight, wishLeft, wishRight);
        if (wishLeft == towardsLeft && wishRight == towardsRight) return;
        (towardsLeft, towardsRight, ramp) = (wishLeft, wishRight, Ramp);
        (changeLeft, changeRight) = ((wishLeft - left) / Ramp, (wishRight - right) / Ramp);
    }
}
