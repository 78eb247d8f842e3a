using FilmTool;
using Tests.Shell;

namespace Tests.Road;

/// <summary>Whatever the window's shape and the player's language, everything can be read and touched.</summary>
public sealed class FitTests
{
    /// <summary>Letters smaller than this can't be read on a phone.</summary>
    const float SmallestText = 26;

    /// <summary>How much a text may overlap another by the room around its letters.</summary>
    const float Slack = 6;

    static readonly (int Width, int Height)[] shapes = [(960, 1280), (720, 1280), (549, 1280)];

    readonly record struct Frame(float Left, float Bottom, float Right, float Top)
    {
        public bool IsWithin(Frame other) => Left >= other.Left && Bottom >= other.Bottom && Right <= other.Right && Top <= other.Top;

        public bool Meets(Frame other) => Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;

        public Frame Grow(float by) => new(Left - by, Bottom - by, Right + by, Top + by);
    }

    [Theory]
    [InlineData(LanguagesList.Eng)]
    [InlineData(LanguagesList.Ukr)]
    [InlineData(LanguagesList.Ger)]
    [InlineData(LanguagesList.Fra)]
    [InlineData(LanguagesList.Esp)]
    [InlineData(LanguagesList.Por)]
    [InlineData(LanguagesList.Ita)]
    [InlineData(LanguagesList.Dut)]
    public void Nothing_is_cut_or_covered(LanguagesList language)
    {
        var faults = new List<string>();
        using var run = new GameRun();
        var unseen = typeof(BaseDialog).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(BaseDialog)))
            .Select(static type => type.Name).ToHashSet();
        UIManager.DialogManager.DialogChanged += name => unseen.Remove(name);
        foreach (var sight in new Tour(language).Go())
        {
            run.Test.Seconds(1);
            foreach (var (width, height) in shapes)
            {
                run.Test.Host.Screen.Resize(width, height);
                run.Test.Steps(2);
                faults.AddRange(Look().Select(fault => $"{sight} at {width}:{height}: {fault}"));
            }
        }
        faults.AddRange(unseen.Select(static name => $"{name} is missing in tools/film/tour/Tour.Sights.cs"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static IEnumerable<string> Look()
    {
        var view = Host.Current.Screen.Size / 2;
        var window = new Frame(-view.X, -view.Y, view.X, view.Y);
        var top = UIManager.GetCurrentTopView()!.Object;
        var labels = top.AllBelow<Label>().FindAll(static label => !string.IsNullOrWhiteSpace(label.Text) && IsSeen(label.Object));
        var buttons = top.AllBelow<Button>().FindAll(static button => button.Object.Get<Sprite>() != null && IsSeen(button.Object));
        var texts = labels.ToDictionary(static label => label, static label => Ink(label));
        foreach (var (label, ink) in texts)
        {
            if (!ink.IsWithin(window)) yield return $"\"{label.Text}\" leaves the view";
            if (label.FittedSize * MathF.Abs(label.Object.WorldMatrix.M22) < SmallestText)
                yield return $"\"{label.Text}\" is too small: {label.FittedSize}";
            foreach (var (other, covered) in texts)
                if (label.GetHashCode() < other.GetHashCode() && ink.Meets(covered.Grow(-Slack)))
                    yield return $"\"{label.Text}\" meets \"{other.Text}\"";
            foreach (var button in buttons)
                if (!IsAbove(button.Object, label.Object) && ink.Meets(Around(button.Object.Lay()).Grow(-2 * Slack)))
                    yield return $"\"{label.Text}\" meets {button.Object}";
        }
        foreach (var button in buttons)
            if (!Around(button.Object.Lay()).Grow(-2 * Slack).IsWithin(window)) yield return $"{button.Object} leaves the view";
    }

    /// <summary>What lies in a list is seen by and by.</summary>
    static bool IsSeen(SceneObject thing)
    {
        for (var up = thing; up != null; up = up.Parent)
            if (up.Get<Group>() is { Alpha: < .1f } || up.Get<Mask>() != null || up.Scale.X == 0) return false;
        return true;
    }

    static bool IsAbove(SceneObject parent, SceneObject child)
    {
        for (var up = child; up != null; up = up.Parent)
            if (up == parent) return true;
        return false;
    }

    static Frame Around(Area area)
    {
        var corners = area.WorldCorners();
        return new(corners.Min(corner => corner.X), corners.Min(corner => corner.Y), corners.Max(corner => corner.X),
            corners.Max(corner => corner.Y));
    }

    /// <summary>The room that the letters take in their area.</summary>
    static Frame Ink(Label label)
    {
        var (room, area) = (Around(label.Object.Lay()), label.Object.Lay());
        var natural = label.NaturalSize(area.Size.X);
        var share = label.FittedSize / label.Style.Size;
        var size = Vector2.Min(natural * share, area.Size) * MathF.Abs(label.Object.WorldMatrix.M22);
        var middle = new Vector2(room.Left + room.Right, room.Bottom + room.Top) / 2;
        var x = label.Align switch
        {
            SkiaSharp.SKTextAlign.Left => room.Left,
            SkiaSharp.SKTextAlign.Right => room.Right - size.X,
            _ => middle.X - size.X / 2,
        };
        return new(x, middle.Y - size.Y / 2, x + size.X, middle.Y + size.Y / 2);
    }
}
