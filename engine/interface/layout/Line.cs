using System.Numerics;

namespace Engine;

/// <summary>One after the other, from the left or from the top. Across the line each keeps the place that its own anchors give it.</summary>
public sealed class Line : Layout
{
    /// <summary>From top to bottom; else from left to right.</summary>
    public bool IsColumn { get; set => Change(ref field, value); }

    internal override Vector2 Measure(float width)
    {
        var members = Members(new(width, 0));
        var (along, across) = (Length(members) + Between(members.Count), 0f);
        foreach (var (_, size) in members) across = Math.Max(across, IsColumn ? size.X : size.Y);
        return (IsColumn ? new Vector2(across, along) : new(along, across)) + new Vector2(Pad.Width, Pad.Height);
    }

    internal override void Place()
    {
        var size = Object.Area!.Size;
        var members = Members(size);
        if (members.Count == 0) return;
        if (IsColumn) PlaceDown(members, size);
        else PlaceRight(members, size);
    }

    void PlaceRight(List<Member> members, Vector2 size)
    {
        var room = size.X - Pad.Width - Between(members.Count);
        var needed = Length(members);
        // Texts as wide as their words give way when the room is short.
        var words = Length(members.Where(IsPliant));
        var share = words > 0 && needed > room ? Math.Max(0, 1 - (needed - room) / words) : 1;
        if (share < 1) needed -= words * (1 - share);
        var x = Pad.Left + Align * (room - needed);
        foreach (var member in members)
        {
            var area = member.Thing.Area!;
            var width = IsPliant(member) ? member.Size.X * share : member.Size.X;
            area.Take(member.Size with { X = width });
            area.Corner = area.Corner with { X = x + area.Nudge.X };
            x += width + Gap.X;
        }
    }

    void PlaceDown(List<Member> members, Vector2 size)
    {
        var room = size.Y - Pad.Height - Between(members.Count);
        var y = size.Y - Pad.Top - Align * (room - Length(members));
        foreach (var (thing, own) in members)
        {
            var area = thing.Area!;
            area.Take(own);
            y -= own.Y;
            area.Corner = area.Corner with { Y = y + area.Nudge.Y };
            y -= Gap.Y;
        }
    }

    /// <summary>Without the gaps.</summary>
    float Length(IEnumerable<Member> members)
    {
        var length = 0f;
        foreach (var (_, size) in members) length += IsColumn ? size.Y : size.X;
        return length;
    }

    float Between(int count) => Math.Max(0, count - 1) * (IsColumn ? Gap.Y : Gap.X);

    static bool IsPliant(Member member) => member.Thing.Area!.FitsWidth && member.Thing.Get<Label>() != null;
}
