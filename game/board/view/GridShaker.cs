namespace Loc.Core.GridWorks;

/// <summary>Shakes the board for the big explosions, one shake at a time.</summary>
public sealed class GridShaker : LocController
{
    const float ShakeDuration = LocConfig.StepTime * 1.5f, ShakeStrength = 7;
    const int VibrationsCount = 15;

    bool isShaking;

    public void Shake()
    {
        if (!isShaking) Run(DoShake());
    }

    IEnumerator<Wait> DoShake()
    {
        isShaking = true;
        Object.ShakePosition(ShakeStrength, ShakeDuration, VibrationsCount);
        yield return Wait.Seconds(ShakeDuration);
        isShaking = false;
    }
}
