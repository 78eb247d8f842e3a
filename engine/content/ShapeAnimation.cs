using SkiaSharp;
using SkiaSharp.Skottie;

namespace Engine;

/// <summary>An animation of shapes, which the drawing library plays.</summary>
sealed class ShapeAnimation(Animation animation) : IAnimation
{
    public void Draw(SKCanvas canvas, SKRect place, float frame)
    {
        lock (animation)
        {
            animation.SeekFrame(frame);
            animation.Render(canvas, place, AnimationRenderFlags.DisableTopLevelClipping);
        }
    }
}
