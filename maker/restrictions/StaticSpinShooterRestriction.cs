namespace Redactor.Restrictions;

/// <summary>Cannons in one line that face each other would fire at each other until they are empty.</summary>
public sealed class StaticSpinShooterRestriction : BaseRestriction
{
    const string OppositDirectedShootersError = "There are opposit directed StaticSpinShooters in \"{0}\" \"{1}\" ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        for (var y = 0; y < Grid.SizeY; y++)
            if (!CheckLine(Grid.GetRow(y))) errors.Add(string.Format(OppositDirectedShootersError, "row", y + 1));
        for (var x = 0; x < Grid.SizeX; x++)
            if (!CheckLine(Grid.GetColumn(x))) errors.Add(string.Format(OppositDirectedShootersError, "column", x + 1));
        return errors;
    }

    static bool CheckLine(List<CellConfigData> line)
    {
        var faced = line.Select(static cell => cell.GetLayerData(Layer.Match)).OfType<LayerConfigData>()
            .Where(static data => data.Element == ElementType.StaticSpinShooter).Select(static data => data.Direction).ToHashSet();
        return !(faced.Contains(Directions.Up) && faced.Contains(Directions.Down))
            && !(faced.Contains(Directions.Right) && faced.Contains(Directions.Left));
    }
}
