namespace Loc.View.Animations;

/// <summary>Points that rise from a cell. The more they are, the larger.</summary>
public sealed class ScoreTextAnimation : LocContextBehaviour
{
    public const string TEXT_ANIM_NAME = "AddScore";

    const float Step = 64, StepAfterOne = 53, Seconds = .75f, Start = 80, Height = 90;

    /// <summary>The flash comes first.</summary>
    const float Wait = .12f;

    static readonly Clip AddScore = new(TEXT_ANIM_NAME, Seconds, Rise);

    readonly List<Sprite> digits = [];
    ClipPlayer textAnimation = null!;

    /// <param name="textId">There is one style of numbers, 0; any other shows nothing.</param>
    public void ShowAnimation(int score, Point point, int textId)
    {
        var size = score switch { < 200 => .42f, < 500 => .6f, _ => .8f };
        var width = size * Write(textId == 0 ? $"+{score}" : "");
        (Object.Position, Object.Scale) = (InView(point.ToVector(), width / 2), new(size));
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
    static Vector2 InView(Vector2 place, float halfWidth)
    {
        var board = Loc.View.GridPositioner;
        var (middle, room) = (-board.GetLocalUnitPointPos.X, GridPositioner.CameraXUnitSize / board.Object.Scale.X / 2 - halfWidth);
        return place with { X = Math.Clamp(place.X, middle - room, middle + room) };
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
            digits[i].Name = text[i] == '+' ? "specials/digits-plus" : $"specials/digits-{text[i]}";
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
