namespace Engine;

/// <summary>What a layout says of its view as a whole.</summary>
public sealed class ViewLook : Component
{
    /// <summary>The name of the motion with which the view appears.</summary>
    public string Appears { get; init; } = "";

    /// <summary>The name of the motion with which it goes.</summary>
    public string Goes { get; init; } = "";

    /// <summary>How dark everything behind the view becomes, from 0 to 1.</summary>
    public float Dim { get; init; }
}
