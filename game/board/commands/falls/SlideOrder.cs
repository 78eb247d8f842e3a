namespace Loc.Commands;

/// <summary>From which side the next slide is tried first. It changes all the time, so that no side of the board is favoured.</summary>
sealed class SlideOrder
{
    public bool UsualDownstairsDirection { get; private set; }

    public void Flip() => UsualDownstairsDirection = !UsualDownstairsDirection;
}
