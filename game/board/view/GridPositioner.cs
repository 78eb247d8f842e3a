namespace Loc.Core.GridWorks;

/// <summary>
/// Places and scales the board within the screen. Up to eight columns and nine rows it always has the same scale, so that pieces look alike in
/// most levels.
/// </summary>
public sealed class GridPositioner : LocController
{
    public const int MaxFieldWidth = 9;
    public const int MaxFieldHeight = 9;

    const float paddingX = 20, paddingY = 295;

    /// <summary>What stands out beside the cells, in board units: the golden rim with its flowers, and baskets.</summary>
    const float Beside = 58;

    Vector2 size, seen;
    bool hasBanner;

    /// <summary>What the camera shows, in world units.</summary>
    public static float CameraXUnitSize => Host.Current.Screen.Size.X;
    public static float CameraYUnitSize => Host.Current.Screen.Size.Y;

    /// <summary>The part of the screen that a banner takes from this player.</summary>
    int adHeight => hasBanner ? (int)(AppConfig.BannerHeightPortion * CameraYUnitSize) : 0;

    /// <summary>The board's place, measured in its own units.</summary>
    public Vector2 GetLocalUnitPointPos => Object.Position / Object.Scale;

    /// <summary>From the window's lower edge to the board's.</summary>
    public float RoomBelow => CameraYUnitSize / 2 + Object.Position.Y - LocConfig.CellSize * Object.Scale.Y / 2;

    public void Initialize(int sizeX, int sizeY)
    {
        size = new(sizeX, sizeY);
        UpdateField();
    }

    /// <summary>Puts the middle of the board into the middle of the screen, half a banner higher for who sees one.</summary>
    public void UpdateField()
    {
        (seen, hasBanner) = (Host.Current.Screen.Size, LevelFlow.Current.HasBanner);
        var scale = GetScale();
        var corner = (size - Vector2.One) * LocConfig.CellSize * scale * -.5f;
        Align(scale, corner.X, corner.Y + adHeight / 2);
    }

    /// <summary>The banner's room is kept free for everybody.</summary>
    public float GetScale()
    {
        var wide = (CameraXUnitSize - paddingX) / (Math.Max(MaxFieldWidth, size.X) * LocConfig.CellSize);
        var high = (CameraYUnitSize * (1 - AppConfig.BannerHeightPortion) - paddingY) / (Math.Max(MaxFieldHeight, size.Y) * LocConfig.CellSize);
        var whole = CameraXUnitSize / (size.X * LocConfig.CellSize + 2 * Beside);
        return Math.Min(whole, Math.Min(wide, high));
    }

    public void Align(float scale, float x, float y) => (Object.Scale, Object.Position) = (new(scale), new(x, y));

    /// <summary>The board follows the window's shape, and takes the room of a banner that goes.</summary>
    protected override void OnUpdate()
    {
        if (seen == Object.Host.Screen.Size && hasBanner == LevelFlow.Current.HasBanner) return;
        // A punch or a shake would take back what it has added from the old place.
        Object.Host.Tweens.KillOf(Object);
        UpdateField();
    }
}
