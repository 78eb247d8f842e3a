namespace Loc.View.Animations;

/// <summary>Hosts what must run beside the command that started it, and may outlive it, but not the level.</summary>
public sealed class StaticAnimator : MonoSingleton<StaticAnimator>
{
    const float ShortestPause = .001f;

    /// <summary>Starts something that then runs by itself; the returned steps end after the given time.</summary>
    public static IEnumerator<Wait> PlaySimultaniously(IEnumerator<Wait> anim, float returnTime)
    {
        Instance.Run(anim);
        if (returnTime > ShortestPause) yield return Wait.Seconds(returnTime);
    }

    /// <summary>Starts one after the other, so many seconds apart; the returned steps end with the last start.</summary>
    public static IEnumerator<Wait> PlaySimultaniously(List<IEnumerator<Wait>> anims, float returnTime)
    {
        for (var i = 0; i < anims.Count; i++)
        {
            if (i > 0 && returnTime > ShortestPause) yield return Wait.Seconds(returnTime);
            Instance.Run(anims[i]);
        }
    }

    public static void StopAllAnimations() => Instance.StopRoutines();
}
