namespace Engine;

/// <summary>
/// A movement of an object and what lies below it, written as a function. It is bound to an object once, when the object still rests in
/// its own place, and then poses it at any time from 0 to its length.
/// </summary>
/// <param name="Marks">Moments that are told by name when they are played.</param>
public sealed record Clip(string Name, float Seconds, Func<SceneObject, Action<float>> Bind, bool Loops = false,
    params (float Time, string Name)[] Marks);
