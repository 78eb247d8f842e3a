namespace Loc.View;

// Pictures that the level's model refers to before they are written. Whoever brings the real one strikes it from here.
public static class AwaitedView
{
    public static (int, Point) ShowScore(this ViewGroup _, int points, Point point) => (points, point);
}
