using Loc.Commands.IndependentEffects;

namespace Loc.View.Animations;

/// <summary>Decides what a piece looks like when it leaves the board: it bursts, flies into the bomb of its match, or flies to its goal.</summary>
public sealed class ElementAnimationCenter : LocContext
{
    /// <summary>A match takes the piece at this point.</summary>
    public void CheckPointAnimation(Point point, MatchResult match)
    {
        if (!CellIsFree(point) || Loc.Grid[point] is not { } element) return;
        var makesBomb = match.FigureData.SpawnElement != ElementType.Null;
        if (IsWanted(element)) FlyToGoal(element, match.SpawnPoint, makesBomb);
        else if (!makesBomb) AnimateSimpleMatchAnimation(element);
        else if (CreatePrimitive(element) is { } primitive) match.Primitives.Add(primitive);
    }

    /// <summary>Something else removes the piece.</summary>
    public void CheckPointAnimation(Element element)
    {
        if (!CellIsFree(element.Point)) return;
        if (IsWanted(element)) FlyToGoal(element, element.Point, false);
        else AnimateSimpleMatchAnimation(element);
    }

    public void AnimateSimpleMatchAnimation(Element element)
    {
        switch (element.Type)
        {
            case ElementType.Simple:
                Effects.ShowSimpleMatchAnimation(element.Object.Position, element.Colorizer!.Color, element.Point.Layer);
                break;
            case ElementType.WakeUpBlocker:
                Loc.Queue.ExecuteSimultaniously(new MoveWakeUpBlockerOutsideCommand(element), StepQueuePriority.IndependentEffects);
                break;
        }
    }

    /// <summary>A flying picture of the piece in its place, or null for a kind that doesn't fly.</summary>
    public BaseAnimationMover? CreatePrimitive(Element? element)
    {
        if (element == null || !LocConfig.CanFlyToGoal(element.Type)) return null;
        var primitive = Loc.View.Effector.Primitive(element.Type);
        if (element.Colorizer is { } colorizer) primitive.SetColor(colorizer.Color);
        if (element.Sizer is { } sizer) primitive.SetSize(sizer);
        primitive.Object.WorldPosition = element.Renderer.Picture.WorldPosition;
        primitive.Object.Rotation = element.Directioner is { } directioner ? ETweener.GetRotationByDirection(directioner.Direction) : 0;
        return primitive;
    }

    /// <summary>Nothing covers the cell.</summary>
    public bool CellIsFree(Point point) => Loc.Grid.Exist(point) && Loc.Grid[point.X, point.Y, Layer.Blocker] == null;

    bool IsWanted(Element element) => !Loc.IsWon && Loc.Model.Goals.GoalNumber(element) >= 0;

    void FlyToGoal(Element element, Point center, bool makesBomb) => Loc.Queue.ExecuteSimultaniously(
        new AnimateGoalPrimitiveCommand(element, center, makesBomb), StepQueuePriority.IndependentEffects);
}
