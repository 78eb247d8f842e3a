/// <summary>The dusk over everything but what a tip is about.</summary>
public sealed class TipsShadowSetter : Component
{
    const int maxGridSize = 12;

    [Bind] readonly SceneObject shadowImage = null!;
    [Bind("shadowImage")] readonly TipsDialogOverlay overlay = null!;

    /// <summary>Without bright cells it takes all touches; with them it leaves the touches to the board.</summary>
    /// <param name="spots">Places in the world, outside the board, that stay bright too; asked for whenever the board has another place.</param>
    public void SetParams(IReadOnlyList<Point> ablePoints, Func<List<Vector2>> spots)
    {
        shadowImage.Add(new TipsShadow(GetMasks(ablePoints), spots));
        overlay.Enabled = ablePoints.Count == 0;
    }

    public void FadeOut(float seconds) => shadowImage.Get<TipsShadow>()?.FadeTo(0, seconds);

    /// <summary>
    /// A number for each row, with a bit for each bright cell. The first row and the first bit stand for the ring of cells around the board.
    /// </summary>
    public static int[] GetMasks(IReadOnlyList<Point> points)
    {
        var masks = new int[maxGridSize + 2];
        foreach (var point in points) masks[point.Y + 1] |= 1 << (point.X + 1);
        return masks;
    }
}
