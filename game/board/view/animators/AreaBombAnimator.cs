namespace Loc.View.Elements;

/// <summary>An area bomb that will go off once more simmers until then.</summary>
public sealed class AreaBombAnimator : ElementContextBehaviour
{
    Emitter? steam;

    static string Sound => Media.Config.ElementsSounds.AreaBombActivated;

    /// <summary>The bomb has gone off and waits for its next blast.</summary>
    public bool IsActivated { get; private set; }

    public void ShowActiveAnimation()
    {
        if (IsActivated) return;
        IsActivated = true;
        Media.Sfx.PlaySound(Sound, loop: true);
        steam ??= MakeSteam();
        steam.Order = SortingHelper.GetSortingOrder(Element.Point.Layer, 1);
        steam.Play();
    }

    protected override void OnDisabled()
    {
        if (!IsActivated) return;
        IsActivated = false;
        Media.Sfx.StopSound(Sound);
        steam!.Stop();
    }

    Emitter MakeSteam()
    {
        var made = Object.Add(StarDust.Make());
        (made.Loops, made.Rate, made.Radius, made.Gravity) = (true, 60, 60, new(0, 260));
        return made;
    }
}
