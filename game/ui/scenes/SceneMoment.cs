namespace Core.UI;

/// <summary>A picture, an act or a sound, and the second at which it begins. Without a name there is nothing to see from then on.</summary>
public readonly record struct SceneMoment(float At, string? Name);
