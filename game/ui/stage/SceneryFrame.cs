namespace Core.UI;

/// <summary>
/// Where the scenery lies in a window of so many pixels. Its units count from the upper left corner of the middle picture, which is as high
/// as the window and stands in its middle; beyond the widest scenery everything grows about a point on the ground.
/// </summary>
readonly record struct SceneryFrame(int Width, int Height)
{
    public const float MiddleWidth = 1152, MiddleHeight = 2048, Widest = 4988;

    /// <summary>Pictures beside the middle one reach so far under it.</summary>
    public const float Overlap = 8;

    const float Ground = 1800;

    /// <summary>Pixels that a unit takes.</summary>
    public float Scale => Math.Max(Height / MiddleHeight, Width / Widest);

    /// <summary>The middle picture's corner. On whole pixels it stays sharp.</summary>
    public Vector2 Corner => new(MathF.Round((Width - MiddleWidth * Scale) / 2), MathF.Round(Ground * (Height / MiddleHeight - Scale)));

    public Matrix3x2 ToPixels => Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateTranslation(Corner);
}
