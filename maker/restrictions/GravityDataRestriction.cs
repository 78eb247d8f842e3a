namespace Redactor.Restrictions;

/// <summary>No two cells let their pieces fall into the same one, and no piece falls in a circle.</summary>
public sealed class GravityDataRestriction : BaseRestriction
{
    const string GravityHasBranchesError = "More then one cells pointing gravity to: ";
    const string GravityHasCycleError = "There is a cycle in gravity directions in: ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        var branches = GetBranchedGravity();
        if (branches.Count > 0) errors.Add(GravityHasBranchesError + string.Join(", ", branches));
        errors.AddRange(GetGravityCycles().Select(static point => GravityHasCycleError + point));
        return errors;
    }

    List<Point> GetBranchedGravity()
    {
        var targets = new List<Point>();
        foreach (var point in Grid.GetPoints())
            if (IsOpen(point) && Next(point) is var target && Grid.Exist(target)) targets.Add(target);
        return [
            .. targets.CountBy(static target => target).Where(target => target.Value > 1 && IsOpen(target.Key)).Select(static target => target.Key)];
    }

    List<Point> GetGravityCycles()
    {
        var (visited, walk, found) = (new int[Grid.SizeX, Grid.SizeY], 0, new List<Point>());
        foreach (var point in Grid.GetPoints())
            if (visited[point.X, point.Y] == 0 && Grid[point].Type != CellType.Impassable && FindCycle(point, ++walk, visited) is { } end
                && !found.Contains(end))
                found.Add(end);
        return found;
    }

    /// <summary>The cell from which a piece comes back into its own way, or null.</summary>
    Point? FindCycle(Point point, int walk, int[,] visited)
    {
        while (true)
        {
            visited[point.X, point.Y] = walk;
            var next = Next(point);
            if (!Grid.Exist(next) || Grid[next].Type == CellType.Impassable) return null;
            if (visited[next.X, next.Y] == walk) return point;
            point = next;
        }
    }

    bool IsOpen(Point point) => Grid[point].Type is not (CellType.Impassable or CellType.Faucet);

    Point Next(Point point) => point + LevelData.GetGravity(point);
}
