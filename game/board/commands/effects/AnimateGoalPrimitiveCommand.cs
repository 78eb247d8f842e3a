namespace Loc.Commands.IndependentEffects;

/// <summary>A piece that counts for a goal flies to the goal's counter.</summary>
/// <param name="moveToCenter">The way leads through the central point, where the match leaves a new piece.</param>
public sealed class AnimateGoalPrimitiveCommand(Element element, Point centralPoint, bool moveToCenter) : FlightCommand(element)
{
    protected override IEnumerator<Wait> Work()
    {
        var goals = Loc.Model.Goals;
        var (goal, point) = (goals.GoalNumber(Element), Element.Tweener.GetClosestPoint());
        if (Element.Type == ElementType.BackCollectable) Effects.ShowTreasure(point, Element.Sizer!.Size);
        else Effects.ShowMatchTaskAnimation(point);
        if (goal < 0) yield break;
        yield return Wait.For(Fly(primitive =>
        {
            goals.Depart(goal);
            primitive.OnMoveComplete += () => goals.Arrive(goal);
            primitive.MoveToGoal(goal, moveToCenter, centralPoint);
        }));
    }
}
