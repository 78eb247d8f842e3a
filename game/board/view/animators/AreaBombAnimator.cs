namespace Loc.View.Elements;

/// <summary>An area bomb that will go off once more glows until then.</summary>
public sealed class AreaBombAnimator : BaseAnimator
{
    static string Sound => App.Media.Config.ElementsSounds.AreaBombActivated;

    public int colorNum { get; set; } = -1;
    public int explosionRadius { get; set; } = 1;

    /// <summary>The bomb has gone off and waits for its next blast.</summary>
    public bool IsActivated { get; private set; }

    public void ShowActiveAnimation()
    {
        if (IsActivated) return;
        IsActivated = true;
        App.Media.Sfx.PlaySound(Sound, loop: true);
    }

    protected override void OnEnabled() => IsActivated = false;

    protected override void OnDisabled()
    {
        if (IsActivated) App.Media.Sfx.StopSound(Sound);
    }
}
