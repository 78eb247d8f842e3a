namespace Engine;

/// <summary>A moment, or a span, that an animation has a name for. In seconds from its start.</summary>
public readonly record struct AnimationMark(string Name, float Start, float Length);
