namespace Loc.View.Elements;

/// <summary>Shows the state of a piece that is more than a picture.</summary>
public abstract class BaseAnimator : ElementContextBehaviour
{
    /// <summary>The piece got a colour.</summary>
    public virtual void UpdateColor(int color) { }

    public virtual void ShowAnimation() { }

    public virtual void HideAnimation() { }
}
