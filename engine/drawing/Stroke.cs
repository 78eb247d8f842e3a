using SkiaSharp;

namespace Engine;

/// <summary>One thing that was drawn: the pixels it can have touched, and a number that is another as soon as any of them differs.</summary>
readonly record struct Stroke(int Owner, int Look, SKRectI Area);
