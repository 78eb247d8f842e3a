namespace Core.UI;

/// <summary>Something that shines when it is dark.</summary>
readonly record struct SceneryLamp(Vector2 Place, float Radius);
