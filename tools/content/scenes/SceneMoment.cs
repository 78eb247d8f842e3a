namespace ContentBuilder.Scenes;

/// <summary>What begins at a time of a scene: a picture, an act or a sound.</summary>
readonly record struct SceneMoment(float At, string? Name);
