namespace Loc.Commands.Explosions;

/// <summary>
/// The show that all colour bombs share: a start, then a loop while flashes strike the targets, then a finish.
/// </summary>
sealed class ColorFlashes(Point center, ColorAnimationsType kind) : LocContext
{
    /// <param name="strike">Sends the flashes, when the start has been seen.</param>
    public IEnumerator<Wait> Play(Func<IEnumerator<Wait>> strike)
    {
        var start = Effects.ShowColorBombStart(center, kind);
        Media.PlayBombExplosion(BombExplosionSound.Color, Loc.Grid.PanOf(center));
        yield return start.Ended;
        Loc.View.Effector.ColorSphere.Tween(center, LocConfig.StepTime * 1.5f, 1);
        var loopAnim = Effects.ShowColorBombLoop(center, kind);
        yield return Wait.For(strike());
        yield return Wait.Seconds(LocConfig.StepTime * .8f);
        loopAnim.StopAnimation();
        Effects.ShowColorBombFinish(center, kind);
    }

    /// <summary>Sends a flash to a cell and calls back when it strikes there.</summary>
    public void Send(Point target, Action onHit) =>
        Loc.View.Effector.Flash.Tween(center, target, () => Effects.ShowColorBombAttack(target), onHit);
}
