namespace Core.UI;

/// <summary>What moves in a scene whose still picture is a plain one, such as a tile of the map: both fill the same object.</summary>
public sealed class SceneryLife : Drawable
{
    SceneryCast? cast;

    public string Scene { get; init; } = "";

    protected override void Rehearse(Brush brush) => Draw(brush);

    protected override void Draw(Brush brush)
    {
        var room = Room(default);
        if (!brush.Sees(room) && !brush.IsRehearsal) return;
        cast ??= new(new(Scene));
        // As the tile does, it keeps to whole pixels, or the two would tremble against each other while the map moves.
        var corner = Vector2.Transform(new(room.Left, room.Top), brush.Matrix);
        cast.Draw(brush, Object.Host.Clock.RealTime, brush.Scale,
            Matrix3x2.CreateTranslation(MathF.Floor(corner.X + .5f), MathF.Floor(corner.Y + .5f)));
    }
}
