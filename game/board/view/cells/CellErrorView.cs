/*
 * Refusing a cell moves one reused mark there, fades it in and starts a timer that fades it out
 * again. A new refusal restarts all of this, wherever the last one had got to.
 */
namespace Loc.View;

/// <summary>Says that the armed booster can't be used on a cell.</summary>
public sealed class CellErrorView : LocContextBehaviour
{
    const float SHOW_DURATION = .2f, IDLE_DURATION = 1, HIDE_DURATION = .5f, StartSize = 1.4f;

    Sprite spriteRenderer = null!;

    /// <summary>Marks the cell, and lets it be heard as well.</summary>
    public void Refuse(Point point)
    {
        ShowView(point);
        Media.Sfx.PlaySound(Media.Config.BoostersSounds.CantUseBooster, pan: Loc.Grid.PanOf(point));
    }

    public void ShowView(Point point)
    {
        Object.IsOn = true;
        // Without this, the timer of an earlier refusal would hide the new mark too soon.
        StopRoutines();
        Run(HideLater());
        Object.Position = point.ToVector();
        spriteRenderer.Alpha = 0;
        Fade(1, SHOW_DURATION);
        Object.Scale = new(StartSize);
        // Has to come after Fade, which kills the tweens of this object.
        Object.ScaleTo(1, SHOW_DURATION).Eased(Ease.OutBack);
    }

    public void HideView()
    {
        if (Object.IsOn) Fade(0, HIDE_DURATION).Then(() => Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        spriteRenderer = Object.Add<Sprite>();
        (spriteRenderer.Name, spriteRenderer.Order, spriteRenderer.Alpha) = ("specials/error", SortingHelper.GetSortingOrder(Layer.Fore, 1), 0);
    }

    IEnumerator<Wait> HideLater()
    {
        // Counted from the start of the fade-in, so the mark stays fully visible for about 1 - .2
        // = .8 seconds.
        yield return Wait.Seconds(IDLE_DURATION);
        HideView();
    }

    Tween Fade(float alpha, float seconds)
    {
        var tweens = Object.Host.Tweens;
        tweens.KillOf(Object);
        return tweens.Number(spriteRenderer.Alpha, alpha, seconds, value => spriteRenderer.Alpha = value, Object);
    }
}
