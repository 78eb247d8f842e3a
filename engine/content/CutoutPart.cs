using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>A bitmap that turns about a joint on the part that carries it. One without a bitmap only carries others.</summary>
sealed class CutoutPart
{
    readonly float first, end;
    readonly Track joint, shift, turn, scale;

    public CutoutPart(JsonElement layer, CutoutLook? look)
    {
        Look = look;
        if (layer.TryGetProperty("ind", out var number)) Number = number.GetInt32();
        if (layer.TryGetProperty("parent", out var carrier)) CarrierNumber = carrier.GetInt32();
        (first, end) = (layer.GetProperty("ip").GetSingle(), layer.GetProperty("op").GetSingle());
        var moves = layer.GetProperty("ks");
        joint = Read("a", Vector2.Zero);
        shift = Read("p", Vector2.Zero);
        turn = Read("r", Vector2.Zero);
        scale = Read("s", new(100));

        Track Read(string name, Vector2 usual) => moves.TryGetProperty(name, out var track) ? Track.Read(track) : new((0, usual));
    }

    /// <summary>By which others name it as their carrier; 0 when it carries none.</summary>
    public int Number { get; }

    public int CarrierNumber { get; }
    public CutoutPart? Carrier { get; set; }

    /// <summary>Null for one that only carries others.</summary>
    public CutoutLook? Look { get; }

    public bool IsSeen(float frame) => frame >= first && frame < end;

    /// <summary>Leads from the part's own coordinates to the animation's.</summary>
    public Matrix3x2 Place(float frame)
    {
        var own = Matrix3x2.CreateTranslation(-joint.At(frame)) * Matrix3x2.CreateScale(scale.At(frame) / 100)
            * Matrix3x2.CreateRotation(float.DegreesToRadians(turn.At(frame).X)) * Matrix3x2.CreateTranslation(shift.At(frame));
        return Carrier == null ? own : own * Carrier.Place(frame);
    }
}
