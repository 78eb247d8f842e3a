namespace Core.UI;

/// <summary>Turns its object on, tick by tick, as long as it is active.</summary>
public sealed class LoadingCircle : Component
{
    public float step { get; set; } = -45;
    public float delay { get; set; } = .1f;

    public bool Active { get; set; } = true;

    protected override void OnEnabled() => Run(Turn());

    protected override void OnDisabled() => StopRoutines();

    IEnumerator<Wait> Turn()
    {
        while (true)
        {
            if (Active) Object.Rotation += step;
            yield return Wait.Seconds(delay);
        }
    }
}
