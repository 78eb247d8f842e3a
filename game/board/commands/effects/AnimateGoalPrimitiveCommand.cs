namespace Loc.Commands.IndependentEffects;

/// <summary>A piece that counts for a goal flies to the goal's counter.</summary>
/// <param name="moveToCenter">The way leads through the central point, where the match leaves a new piece.</param>
public sealed class AnimateGoalPrimitiveCommand(Element element, Point centralPoint, bool moveToCenter) : FlightCommand(element)
{
    public override IEnumerator<Wait> Execute()
    {
        var goals = Loc.Model.Goals;
        var goal = goals.GoalNumber(Element);
        var (effects, point) = (Effects, Element.Tweener.GetClosestPoint());
        if (Element.Type == ElementType.BackCollectable) effects.ShowTreasure(point, Element.Sizer!.Size);
        else effects.ShowMatchTaskAnimation(point);
        if (goal < 0) MarkCompleted();
        else Fly(primitive =>
        {
            goals.Depart(goal);
            primitive.OnMoveComplete += () => goals.Arrive(goal);
            primitive.MoveToGoal(goal, moveToCenter, centralPoint);
        });
        yield break;
    }
}
