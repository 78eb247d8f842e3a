namespace Loc.Core.Matching;

/// <summary>Finds every match that stands on the board now.</summary>
public sealed class Matcher : LocContext
{
    LocationGrid? grid;
    MatchGraph? graph;

    /// <summary>With <paramref name="onlySimple"/> each group counts as a square or a line of three, whatever else it holds.</summary>
    public List<MatchResult> FindMatchesList(bool onlySimple)
    {
        var results = new List<MatchResult>();
        foreach (var component in ReadGraph().GetComponents(Loc.Model.Config.Figures)) results.AddRange(component.GetMatchResults(onlySimple));
        return results;
    }

    /// <summary>The same question without the answer's details.</summary>
    public bool HasMatches() => ReadGraph().HasMatches;

    MatchGraph ReadGraph()
    {
        if (graph == null || grid != Loc.Grid) graph = new(grid = Loc.Grid);
        graph.FillGraph();
        return graph;
    }
}
