/// <summary>The box itself, open and closed, the prize in it and its number, as their motions pose them.</summary>
sealed class BoxParts
{
    readonly SceneObject box, open, closed, prize, count;
    readonly Vector2 boxRest, prizeRest;
    readonly float height;

    public BoxParts(SceneObject motion)
    {
        (box, prize, count) = (motion.Children[0], motion.Child("prize")!, motion.Child("count")!);
        (open, closed) = (box.Child("open")!, box.Child("closed")!);
        (boxRest, prizeRest, height) = (box.Position, prize.Position, box.Lay().Size.Y);
    }

    /// <param name="prize">The prize's size, as a share.</param>
    /// <param name="lift">How high the prize floats.</param>
    /// <param name="squash">How much wider and lower the box is. Its bottom stays where it is.</param>
    public void Pose(bool isOpen, float prize = 0, float lift = 0, float squash = 0, float turn = 0, float hop = 0)
    {
        (open.IsOn, closed.IsOn) = (isOpen, !isOpen);
        (box.Scale, box.Rotation) = (new(1 + squash, 1 - squash), turn);
        box.Position = boxRest + new Vector2(0, hop - squash * height / 2);
        (this.prize.Scale, this.prize.Position) = (new(Math.Max(0, prize)), prizeRest + new Vector2(0, lift));
        (count.IsOn, count.Scale) = (isOpen, new(Math.Clamp(prize, 0, 1.1f)));
    }
}
