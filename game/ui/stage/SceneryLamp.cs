namespace Core.UI;

/// <summary>Something that shines when it is dark.</summary>
sealed record SceneryLamp(Vector2 Place, float Radius);
