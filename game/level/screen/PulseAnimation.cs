using SkiaSharp;

/// <summary>Lets the counter of moves beat when few are left.</summary>
public sealed class PulseAnimation : Component
{
    const int startPulseLevelNumber = 5;
    const float pulseTime = 1, pulseScale = 1.25f, EndDelay = 1;

    [Bind] readonly SceneObject pulseObject = null!;
    [Bind] readonly Sprite pulseGraphic = null!;
    [Bind] readonly Box pulseColor = null!;

    Location level = null!;
    Sequence? pulseSequence;
    SKColor startColor;
    bool inAnimation;

    public void Init(Location level)
    {
        this.level = level;
        level.Model.Progress.Turns.UpdateEvent += OnTurnChange;
        startColor = pulseGraphic.Colour;
    }

    public void Dispose() => level.Model.Progress.Turns.UpdateEvent -= OnTurnChange;

    public void OnTurnChange(int turnNumber)
    {
        if (turnNumber <= startPulseLevelNumber && level.State == LocState.Play && !inAnimation) Start();
        else if (turnNumber == 0 && inAnimation) DelayedCalls.AddDelayedAction(End, EndDelay);
    }

    void Start()
    {
        const float half = pulseTime * .5f;
        inAnimation = true;
        pulseSequence = new Sequence(this)
            .Append(pulseObject.ScaleTo(pulseScale, half)).Join(pulseGraphic.ColourTo(pulseColor.Colour, half))
            .Append(pulseObject.ScaleTo(1, half)).Join(pulseGraphic.ColourTo(startColor, half));
        pulseSequence.Repeat();
    }

    void End()
    {
        inAnimation = false;
        pulseSequence?.Kill();
        (pulseObject.Scale, pulseGraphic.Colour) = (Vector2.One, startColor);
    }
}
