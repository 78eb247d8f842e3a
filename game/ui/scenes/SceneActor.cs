namespace Core.UI;

/// <summary>One part of a scene on its stage.</summary>
class SceneActor
{
    /// <summary>Seen one at a time, each from its moment on.</summary>
    readonly List<Drawable?> looks = [];
    readonly SceneActor? carrier;
    float turn;

    protected SceneActor(ScenePart part, SceneObject stage, SceneActor? carrier)
    {
        (Part, this.carrier) = (part, carrier);
        Object = new(part.Name, stage);
    }

    public ScenePart Part { get; }
    protected SceneObject Object { get; }

    public static SceneActor Make(ScenePart part, SceneObject stage, SceneActor? carrier)
    {
        if (part.Kind == "shower") return new SceneShower(part, stage);
        var actor = new SceneActor(part, stage, carrier);
        if (part.Kind == "shade") actor.looks.Add(Shade(part, actor.Object));
        foreach (var look in part.Looks) actor.looks.Add(look.Name == null ? null : Look(part, look.Name, actor.Object));
        return actor;
    }

    public virtual void Show(float seconds)
    {
        var place = SceneStage.Place(Part.At("x", seconds, SceneStage.Room.X / 2), Part.At("y", seconds, SceneStage.Room.Y / 2));
        turn = Part.At("turn", seconds, 0);
        if (carrier != null)
        {
            turn += carrier.turn;
            place = carrier.Object.Position + Vector2.Transform(place - SceneStage.Place(0, 0),
                Matrix3x2.CreateRotation(float.DegreesToRadians(-carrier.turn)));
        }
        (Object.Position, Object.Rotation) = (place, -turn);
        Object.Scale = new Vector2(Part.At("w", seconds, 100), Part.At("h", seconds, 100)) / 100;

        var seen = Part.Looks.Count == 0 ? 0 : Part.Looks.FindLastIndex(look => look.At <= seconds);
        for (var i = 0; i < looks.Count; i++)
            if (looks[i] is { } look) look.Alpha = i == seen ? Part.At("alpha", seconds, 100) / 100 : 0;
        if (seen >= 0 && looks[seen] is AnimationPlayer { Animation: { } animation } player)
        {
            player.Time = seconds - Part.Looks[seen].At;
            if (Part.Looks[seen].Name is "idle" or "walk") player.Time %= animation.Seconds;
            else if (Part.Kind == "effect" && player.Time >= animation.Seconds) player.Alpha = 0;
        }
    }

    static Drawable Shade(ScenePart part, SceneObject parent)
    {
        // However the camera moves, its edges stay outside.
        parent.Lay().Size = 10 * SceneStage.Room;
        return parent.Add(new Box { Colour = SkiaSharp.SKColor.Parse(part.Colour) });
    }

    static Drawable Look(ScenePart part, string name, SceneObject parent)
    {
        var thing = new SceneObject(name, parent);
        return part.Kind switch
        {
            "quorra" => Figure(thing, "acting/quorra/" + name, part.Size / 940, new(370, 1075)),
            "bizzle" => Figure(thing, "acting/bizzle/" + name, part.Size / 680, new(606, 440)),
            "effect" => Effect(thing, name, part),
            "place" => Place(thing, name),
            _ => Picture(thing, name, part),
        };
    }

    /// <summary>The place in evening light, as wide as the window. A narrow window enlarges it, but the figures stay on the same ground.</summary>
    static Scenery Place(SceneObject thing, string name)
    {
        const float ground = 1800;
        var size = thing.Host.Screen.Size;
        thing.Lay().Size = size;
        thing.Position = new(0, (size.Y / SceneStage.Room.Y - 1) * (ground - SceneStage.Room.Y / 2));
        // Of its three sets of things this one leaves the two the most room: no duck swims where Bizzle strikes.
        return thing.Add(new Scenery { Look = new(name, Set: 'c') });
    }

    /// <param name="origin">The point of the drawing that stands at the figure's place.</param>
    static AnimationPlayer Figure(SceneObject thing, string name, float scale, Vector2 origin)
    {
        var animation = Host.One<Content>().Animation(name);
        var size = new Vector2(animation.Width, animation.Height);
        thing.Position = scale * new Vector2(size.X / 2 - origin.X, origin.Y - size.Y / 2);
        return thing.Add(new AnimationPlayer { Animation = animation, Size = scale * size });
    }

    static AnimationPlayer Effect(SceneObject thing, string name, ScenePart part)
    {
        var animation = Host.One<Content>().Animation("effects/" + name);
        return thing.Add(new AnimationPlayer
        {
            Animation = animation, Size = new(part.Size, part.Size * animation.Height / animation.Width), Palette = int.Parse(part.Colour!),
        });
    }

    /// <summary>Its size and place are those of the whole drawing, shadow and all, while a sprite's are those of the visible shape.</summary>
    static Sprite Picture(SceneObject thing, string name, ScenePart part)
    {
        var picture = Host.One<Content>().Picture(name);
        var (pad, scale) = (picture.Pad, part.Size / picture.Width);
        thing.Position = scale / 2 * new Vector2(pad.Left - pad.Right, pad.Bottom - pad.Top + (part.Stands ? picture.Height : 0));
        var size = scale * new Vector2(picture.Width - pad.Width, picture.Height - pad.Height);
        return thing.Add(new Sprite { Picture = picture, Mode = SpriteMode.Fit, Size = size });
    }
}
