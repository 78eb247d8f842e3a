/*
 * Passes switching, sorting and pausing on to a screen's emitters. GameParticlesController drives
 * it: it switches one screen's set on and the others off, then sorts the current one.
 */
namespace Core.UI;

/// <summary>The particles that belong to one screen.</summary>
public sealed class SceneParticles
{
    /// <summary>The name of the screen's class.</summary>
    public required string SceneName { get; init; }

    public string LayerName { get; init; } = Layers.Default;
    public int LayerOrder { get; init; }
    public required IReadOnlyList<Emitter> particles { get; init; }

    public void SetActive(bool active)
    {
        foreach (var effect in particles) effect.Object.IsOn = active;
    }

    public void UpdateSorting()
    {
        foreach (var effect in particles) (effect.Layer, effect.Order) = (LayerName, LayerOrder);
    }

    public void SetPaused(bool paused)
    {
        foreach (var effect in particles)
            effect.WithChildren(one =>
            {
                // Only a paused emitter is played again, so lifting a pause that was never set, as
                // a change of screen can do, starts nothing.
                if (paused) one.Pause();
                else if (one.IsPaused) one.Play();
            });
    }
}
