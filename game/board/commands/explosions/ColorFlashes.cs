namespace Loc.Commands.Explosions;

/// <summary>
/// The show that all colour bombs share: a start, then a loop while flashes strike the targets, then a finish.
/// </summary>
sealed class ColorFlashes(Point center, ColorAnimationsType kind)
{
    ConfiguredDragonBonesAnimation? loopAnim;

    public bool IsOver { get; private set; }

    /// <summary>Plays the start; the routine that strikes the targets begins when it has ended.</summary>
    public void Start(Location loc, Func<IEnumerator<Wait>> strike)
    {
        DragonBonesAnimator.Instance.ShowColorBombStart(center, Loop, kind);
        App.Media.PlayBombExplosion(BombExplosionSound.Color);

        void Loop()
        {
            loc.View.Effector.ColorSphere.Tween(center, LocConfig.StepTime * 1.5f, 1);
            loopAnim = DragonBonesAnimator.Instance.ShowColorBombLoop(center, kind);
            loc.DelayedActionInvoker.Run(Strike(strike));
        }
    }

    /// <summary>Sends a flash to a cell and calls back when it strikes there.</summary>
    public void Send(Location loc, Point target, Action onHit) =>
        loc.View.Effector.Flash.Tween(center, target, () => DragonBonesAnimator.Instance.ShowColorBombAttack(target), onHit);

    IEnumerator<Wait> Strike(Func<IEnumerator<Wait>> strike)
    {
        yield return Wait.For(strike());
        yield return Wait.Seconds(LocConfig.StepTime * .8f);
        loopAnim?.StopAnimation();
        DragonBonesAnimator.Instance.ShowColorBombFinish(center, kind);
        IsOver = true;
    }
}
