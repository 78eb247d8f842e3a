namespace Engine;

/// <summary>How a picture takes its room.</summary>
public enum SpriteMode
{
    /// <summary>Stretched between its corners where the picture is made for it, else <see cref="Fit"/>.</summary>
    Auto,

    /// <summary>Whole, in its own shape, in the middle.</summary>
    Fit,

    /// <summary>In its own shape, covering everything; what juts out is cut off.</summary>
    Cover,

    /// <summary>Repeated from the upper left corner.</summary>
    Tile,
}
