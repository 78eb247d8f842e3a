// Types that others refer to before they are written. Whoever brings the real one strikes it from here.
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

    public abstract class ExplosionCommand : AwaitedCommand
    {
        public const float HitPause = LocConfig.StepTime * .12f;
    }

    public sealed class ColorExplosionCommand(Element element1, Element element2) : ExplosionCommand
    {
        public (Element, Element) Pair => (element1, element2);
    }

    public sealed class FirePostponedExplosionsCommand : AwaitedCommand;

    public sealed class HideLocationCommand : AwaitedCommand;

    public sealed class ShowGoalAnnounceCommand : AwaitedCommand;

    public sealed class ShowLocationCommand : AwaitedCommand;

    public sealed record BombToAddData(Element? elementToChange, ElementType bombType, int color);

    public sealed class AddBombsCommand(List<BombToAddData> bombsList, bool skipFixed) : AwaitedCommand
    {
        public (List<BombToAddData>, bool) What => (bombsList, skipFixed);
    }
}

namespace Loc.Commands.IndependentEffects
{
    public sealed class AnimateGoalPrimitiveCommand(Element element, Point centralPoint, bool moveToCenter) : AwaitedCommand
    {
        public (Element, Point, bool) What => (element, centralPoint, moveToCenter);
    }

    public sealed class MoveWakeUpBlockerOutsideCommand(Element element) : AwaitedCommand
    {
        public Element Element => element;
    }
}
