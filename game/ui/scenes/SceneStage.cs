namespace Core.UI;

/// <summary>Shows any moment of a scene. What stands first in it lies at the back.</summary>
public sealed class SceneStage : Component
{
    /// <summary>Scenes are written for a view of this size, whatever the window's shape.</summary>
    public static readonly Vector2 Room = new(1152, 2048);

    readonly List<SceneActor> actors = [];
    ScenePart camera = null!;

    public void Build(LittleScene scene)
    {
        foreach (var part in scene.Parts)
            if (part.Kind == "camera") camera = part;
            else actors.Add(SceneActor.Make(part, Object, actors.Find(other => other.Part.Name == part.On)));
        Show(0);
    }

    public void Show(float seconds)
    {
        var scale = camera.At("w", seconds, 100) / 100;
        Object.Scale = new(scale);
        Object.Position = -scale * Place(camera.At("x", seconds, 0), camera.At("y", seconds, 0));
        foreach (var actor in actors) actor.Show(seconds);
    }

    /// <summary>From a scene's own places to those of the view, whose middle is the origin.</summary>
    internal static Vector2 Place(float x, float y) => new(x - Room.X / 2, Room.Y / 2 - y);
}
