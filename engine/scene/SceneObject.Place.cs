using System.Numerics;

namespace Engine;

/// <summary>Where the object is. Units are the interface's, y grows upward, angles are degrees counter-clockwise.</summary>
public sealed partial class SceneObject
{
    Vector2 position;
    Vector2 scale = Vector2.One;
    Vector2 tilt;
    float rotation;
    Pose pose = Pose.None;
    Matrix3x2 world;
    bool hasMoved = true;

    /// <summary>The interface rectangle, for objects that are laid out within their parent; it then owns the position.</summary>
    public Area? Area { get; private set; }

    /// <summary>The place within the parent.</summary>
    public Vector2 Position
    {
        get => Area is { } area ? area.PlaceInParent : position;
        set
        {
            if (Area is { } area) area.PlaceInParent = value;
            else if (position != value) position = value;
            else return;
            MarkMoved();
        }
    }

    public Vector2 Scale
    {
        get => scale;
        set
        {
            if (scale == value) return;
            scale = value;
            MarkMoved();
        }
    }

    public float Rotation
    {
        get => rotation;
        set
        {
            if (rotation == value) return;
            rotation = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees by which the object leans about its own x and y axes; drawn flat, so it only gets narrower.</summary>
    public Vector2 Tilt
    {
        get => tilt;
        set
        {
            if (tilt == value) return;
            tilt = value;
            MarkMoved();
        }
    }

    /// <summary>
    /// A movement on the spot, around the object's middle: it changes how the object and all below it are drawn, but not its place.
    /// </summary>
    public Pose Pose
    {
        get => pose;
        set
        {
            if (pose == value) return;
            pose = value;
            MarkMoved();
        }
    }

    public Vector2 WorldPosition
    {
        get => WorldMatrix.Translation;
        set => Position = Vector2.Transform(value, Inverse(Parent!.WorldMatrix));
    }

    /// <summary>Leads from this object's own coordinates to the world's.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            Host.Layouts.Settle();
            if (!hasMoved) return world;
            var here = pose == Pose.None ? Local : pose.Around(Area is { } area ? area.Min + area.Size / 2 : Vector2.Zero) * Local;
            world = Parent == null ? here : here * Parent.WorldMatrix;
            hasMoved = false;
            return world;
        }
        private set
        {
            var local = value * Inverse(Parent!.WorldMatrix);
            rotation = float.RadiansToDegrees(MathF.Atan2(local.M12, local.M11));
            scale = new(new Vector2(local.M11, local.M12).Length(), new Vector2(local.M21, local.M22).Length());
            if (local.GetDeterminant() < 0) scale.Y = -scale.Y;
            Position = local.Translation;
            MarkMoved();
        }
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    public Vector2 ToLocal(Vector2 world) => Vector2.Transform(world, Inverse(WorldMatrix));

    /// <summary>The object's interface rectangle, which it gets now if it had none.</summary>
    public Area Lay()
    {
        if (Area != null) return Area;
        Area = new(this);
        MarkMoved();
        return Area;
    }

    /// <summary>Called when the place or the size of this object changes: everything below is somewhere else now.</summary>
    internal void MarkMoved()
    {
        if (hasMoved) return;
        hasMoved = true;
        foreach (var child in children) child.MarkMoved();
    }

    Matrix3x2 Local
    {
        get
        {
            var (x, y) = (scale.X, scale.Y);
            if (tilt != Vector2.Zero) (x, y) = (x * MathF.Cos(float.DegreesToRadians(tilt.Y)), y * MathF.Cos(float.DegreesToRadians(tilt.X)));
            var place = Position;
            if (rotation == 0) return new(x, 0, 0, y, place.X, place.Y);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(rotation));
            return new(x * cos, x * sin, -y * sin, y * cos, place.X, place.Y);
        }
    }

    /// <summary>An object that has been scaled to nothing has no way back; its own origin serves instead.</summary>
    static Matrix3x2 Inverse(Matrix3x2 matrix) =>
        Matrix3x2.Invert(matrix, out var inverse) ? inverse : Matrix3x2.CreateTranslation(-matrix.Translation);
}
