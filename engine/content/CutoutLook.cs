namespace Engine;

/// <summary>What a part of a figure shows, in the figure's units.</summary>
sealed record CutoutLook(CutoutBitmap Bitmap, float Width, float Height);
