// Types that others refer to before they are written. Whoever brings the real one strikes it from here.
namespace Loc.View.Elements
{
    public class Element : LocContextBehaviour
    {
        public Point Point { get; set; } = new(-1, -1);
        public ElementType Type { get; protected set; }

        public void OnPositionChange() { }
        public void OnStep() { }
        public void CycleStart(bool success) { }
        public void CycleEnd() { }
    }
}

namespace Loc.Core.GridWorks
{
    public sealed class GridNavigation(List<GridNavigationComponent> components)
    {
        public List<GridNavigationComponent> Components => components;
    }

    public sealed class GridNavigationComponent
    {
        public List<Point> Points { get; } = [];
    }

    public sealed class GravityController;

    public sealed class GridTimeTable;
}

namespace Loc.Core.Matching
{
    public sealed class MatchCore;
}

namespace Loc.View
{
    public sealed class ViewGroup;
}
