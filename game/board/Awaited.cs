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

    public abstract class ExplosionCommand : AwaitedCommand;

    public sealed class ColorExplosionCommand(Element element1, Element element2) : ExplosionCommand
    {
        public (Element, Element) Pair => (element1, element2);
    }

    public sealed class FirePostponedExplosionsCommand : AwaitedCommand;
}

namespace Loc.View
{
    public class BaseAnimationMover : LocContextBehaviour
    {
        public void SetColor(int color) { }
        public void Tween(Point point, float time, bool isComplete) => Object.IsOn = false;
    }

    public sealed class SpawnAnimation
    {
        public const string RELEASE_EVENT_NAME = "event_converted";
        public SceneObject? AnchoredTransform { get; set; }
        public void AddFrameEvent(Action<string> listener) { }
        public void RemoveFrameEvent(Action<string> listener) { }
    }

    public sealed class DragonBonesAnimator
    {
        public static DragonBonesAnimator Instance { get; } = new();
        public void ShowMatchTaskAnimation(Point point) { }
        public void ShowDropDownCollect(Point point, Directions direction) { }
        public SpawnAnimation? ShowSpawnAnimation(Point point, ElementType type, int color, Action onComplete)
        {
            Host.Current.Tweens.Call(.3f, onComplete);
            return null;
        }
    }

    public static class ElementAnimationCenter
    {
        public static void CheckPointAnimation(Point point, MatchResult match) { }
        public static void ClearSpawnPrimitives() { }
        public static List<BaseAnimationMover?> GetSpawnPrimitives(MatchResult match) => [];
    }

    public static class StaticAnimator
    {
        public static IEnumerator<Wait> PlaySimultaniously(List<IEnumerator<Wait>> routines, float returnTime)
        {
            foreach (var routine in routines) yield return Wait.For(routine);
        }
    }
}
