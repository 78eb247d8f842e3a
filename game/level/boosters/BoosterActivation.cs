/// <summary>The ring that closes round the piece on which a booster is used.</summary>
sealed class BoosterActivation : Component
{
    const float Punch = .2f, PunchSeconds = .5f;

    public void PlayAt(Point point)
    {
        var piece = App.Location!.Grid[point]!.Object;
        piece.PunchScale(new(Punch), PunchSeconds, 1);
        Object.WorldPosition = piece.WorldPosition;
        Object.IsOn = true;
        var act = Object.Get<AnimationPlayer>()!;
        act.HidesAtEnd = true;
        act.Play();
    }
}
