namespace Loc.View.Animations;

/// <summary>Points that rise from a cell, or close to it where others are in the way. The more they are, the larger.</summary>
public sealed class ScoreTextAnimation : LocContextBehaviour
{
    public const string TEXT_ANIM_NAME = "AddScore";

    const float Step = 64, StepAfterOne = 53, Seconds = .75f, Start = 115, Height = 55, Line = 92;

    /// <summary>So many lines up and down are tried.</summary>
    const int Tries = 7;

    /// <summary>The flash comes first.</summary>
    const float Wait = .12f;

    static readonly Clip AddScore = new(TEXT_ANIM_NAME, Seconds, Rise);

    readonly List<Sprite> digits = [];
    ClipPlayer textAnimation = null!;
    Vector2 half;

    /// <param name="textId">There is one style of numbers, 0; any other shows nothing.</param>
    public void ShowAnimation(int score, Point point, int textId)
    {
        var size = score switch { < 200 => .42f, < 500 => .6f, _ => .8f };
        var width = size * Write(textId == 0 ? $"{score}" : "");
        half = new Vector2(width, Line * size) / 2;
        (Object.Position, Object.Scale) = (FindFree(InView(point.ToVector(), half.X)), new(size));
        Loc.View.Effector.ScoresInSight.Add(this);
        textAnimation.Play(TEXT_ANIM_NAME, () => Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        Object.Add<Group>();
        textAnimation = Object.Add<ClipPlayer>();
        textAnimation.IsRealTime = false;
        textAnimation.Add(AddScore);
    }

    /// <summary>Numbers of the outer columns move inwards, so that none of their digits is cut off.</summary>
    Vector2 InView(Vector2 place, float halfWidth)
    {
        var board = Loc.View.GridPositioner;
        var (middle, room) = (-board.GetLocalUnitPointPos.X, GridPositioner.CameraXUnitSize / board.Object.Scale.X / 2 - halfWidth);
        return place with { X = Math.Clamp(place.X, middle - room, middle + room) };
    }

    /// <summary>The nearest line that no other points cover; all rise alike, so they stay apart.</summary>
    Vector2 FindFree(Vector2 place)
    {
        var others = Loc.View.Effector.ScoresInSight;
        others.RemoveAll(other => other == this || !other.Exists() || !other.Object.IsOn);
        for (var i = 0; i < Tries; i++)
        {
            var line = place + new Vector2(0, (i + 1) / 2 * (i % 2 == 0 ? -1 : 1) * half.Y * 2);
            if (!others.Exists(other => Covers(other, line))) return line;
        }
        return place;
    }

    bool Covers(ScoreTextAnimation other, Vector2 place)
    {
        var (apart, room) = (Vector2.Abs(other.Object.Position - place), other.half + half);
        return apart.X < room.X && apart.Y < room.Y - 1;
    }

    /// <returns>The width of the whole text.</returns>
    float Write(string text)
    {
        while (digits.Count < text.Length) digits.Add(new SceneObject("Digit", Object).Add<Sprite>());
        var place = 0f;
        for (var i = 0; i < digits.Count; i++)
        {
            digits[i].IsVisible = i < text.Length;
            if (i >= text.Length) continue;
            digits[i].Name = $"specials/digits-{text[i]}";
            digits[i].Order = SortingHelper.GetSortingOrder(Layer.Blocker, 3);
            digits[i].Object.Position = new(place, 0);
            place += text[i] == '1' ? StepAfterOne : Step;
        }
        foreach (var digit in digits) digit.Object.Position -= new Vector2((place - Step) / 2, 0);
        return place;
    }

    /// <summary>Pops up, slows down, and thins away.</summary>
    static Action<float> Rise(SceneObject text)
    {
        var group = text.Get<Group>()!;
        return time =>
        {
            var share = Math.Max(0, time - Wait) / (Seconds - Wait);
            var size = share < .2f ? Ease.OutBack(share / .2f) : 1;
            text.Pose = new(new(0, Start + Height * Ease.OutCubic(share)), new(size), 0);
            group.Alpha = Math.Clamp((1 - share) * 4, 0, 1);
        };
    }
}
