using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

/// <summary>A picture of the scene, in which tests look up the colours of points in the world.</summary>
sealed class Photo
{
    const int Width = 576, Height = 1024;

    readonly SKBitmap bitmap;

    public Photo(Host host) => bitmap = SKBitmap.Decode(host.Renderer.Picture(Width, Height));

    public SKColor this[float x, float y] => bitmap.GetPixel((int)(Width / 2 + x / 2), (int)(Height / 2 - y / 2));

    /// <summary>A square in one colour, in the middle of the world unless it is moved.</summary>
    public static Box Square(SKColor colour, SceneObject? parent = null, float x = 0, float size = 100)
    {
        var thing = new SceneObject("Square", parent);
        thing.Lay().Size = new(size);
        thing.Position = new Vector2(x, 0);
        var box = thing.Add<Box>();
        box.Colour = colour;
        return box;
    }
}
