namespace Loc.Commands.IndependentEffects;

/// <summary>A piece that counts for a goal flies to the goal's counter.</summary>
/// <param name="moveToCenter">The way leads through the central point, where the match leaves a new piece.</param>
public sealed class AnimateGoalPrimitiveCommand(Element element, Point centralPoint, bool moveToCenter) : FlightCommand(element)
{
    /// <summary>The colour of what has none of its own.</summary>
    const int Gold = 4;

    public override IEnumerator<Wait> Execute()
    {
        var goal = App.Location!.Model.Goals.GoalNumber(Element);
        DragonBonesAnimator.Instance.ShowMatchTaskAnimation(Element.Tweener.GetClosestPoint(), Element.Colorizer?.Color ?? Gold);
        if (goal < 0) MarkCompleted();
        else Fly(primitive => primitive.MoveToGoal(goal, moveToCenter, centralPoint));
        yield break;
    }
}
