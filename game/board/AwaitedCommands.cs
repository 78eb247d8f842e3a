// Commands, rules and pictures that the level's model refers to before they are written. Whoever brings the real one strikes it from here.
namespace Loc.Commands
{
    public sealed class PrefailCommand(int prefailCount, List<IGoal> goals) : AwaitedCommand
    {
        public (int, List<IGoal>) Offer => (prefailCount, goals);
    }

    public sealed class ShowLevelCompleteAnnounceCommand(LocationData locationData, Action? closeAction) : AwaitedCommand
    {
        public (LocationData, Action?) Announcement => (locationData, closeAction);
    }
}

namespace Loc.Commands.Explosions
{
    public sealed class ActivateAllBombsCommand : ExplosionCommand;

    public interface INeedColor
    {
        int Color { get; set; }
    }

    public abstract class GyperExplosionCommand : ExplosionCommand
    {
        public void Initialize(Element element1, Element element2) => Pair = (element1, element2);
        public (Element, Element) Pair { get; private set; }
    }

    public sealed class DirectedDirectedExplosionCommand : GyperExplosionCommand;
    public sealed class DirectedAreaExplosionCommand : GyperExplosionCommand;
    public sealed class DirectedFlyExplosionCommand : GyperExplosionCommand;
    public sealed class ColorGyperExplosionCommand : GyperExplosionCommand;
    public sealed class AreaAreaExplosionCommand : GyperExplosionCommand;
    public sealed class AreaFlyExplosionCommand : GyperExplosionCommand;
    public sealed class FlyFlyExplosionCommand : GyperExplosionCommand;
    public sealed class ColorColorExplosionCommand : GyperExplosionCommand;
}

namespace Loc.View
{
    public static class AwaitedView
    {
        public static (int, Point) ShowScore(this ViewGroup _, int points, Point point) => (points, point);
    }
}
