using SkiaSharp;

namespace Engine;

/// <summary>The drawings of an animation file.</summary>
interface IAnimation
{
    /// <summary>Can be called on any thread.</summary>
    void Draw(SKCanvas canvas, SKRect place, float frame);
}
