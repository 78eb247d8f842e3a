namespace Engine;

/// <summary>Fills the object's area with its colour.</summary>
public sealed class Box : Drawable
{
    /// <summary>Radius of the corners.</summary>
    public float Round { get; set; }

    protected internal override void Draw(Brush brush) => brush.Box(Room(default), Round);
}
