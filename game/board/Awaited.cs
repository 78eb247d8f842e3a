// Types that others refer to before they are written. Whoever brings the real one strikes it from here.
namespace Loc.Core.Matching
{
    public sealed class MatchCore;
}

namespace Loc.Commands
{
    public abstract class AwaitedCommand : LocContext, IAsyncCommand
    {
        public bool IsCompleted { get; set; }

        public IEnumerator<Wait> Execute()
        {
            IsCompleted = true;
            yield break;
        }
    }

    public abstract class ExplosionCommand : AwaitedCommand;

    public sealed class ColorExplosionCommand(Element element1, Element element2) : ExplosionCommand
    {
        public (Element, Element) Pair => (element1, element2);
    }

    public sealed class GravityCommand(bool simulation) : AwaitedCommand
    {
        public bool Simulation => simulation;
    }

    public sealed class SwitchElementsCommand(Point from, Point to, Action? onComplete) : AwaitedCommand
    {
        public (Point, Point, Action?) What => (from, to, onComplete);
    }

    public sealed class AsyncPauseCommand : AwaitedCommand;
}
