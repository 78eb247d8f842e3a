namespace Gameplay.Competition;

/// <summary>
/// How the player's row rises past the others, each of which steps down when it is reached. All bear the place where they are just then.
/// </summary>
sealed class CompetitionClimb
{
    readonly CompetitionLeaderItem inner, own;
    readonly List<CompetitionLeaderItem> passed;
    readonly int from;
    readonly float step;

    /// <param name="inner">The player's row in the list.</param>
    /// <param name="own">The player's row above it, which is seen.</param>
    /// <param name="from">The row that the player leaves for the new one.</param>
    public CompetitionClimb(ItemsGenerator rows, CompetitionLeaderItem inner, CompetitionLeaderItem own, int from)
    {
        (this.inner, this.own, this.from) = (inner, own, from);
        var to = inner.ContextData.index;
        passed = rows.Object.AllBelow<CompetitionLeaderItem>().GetRange(to + 1, from - to);
        passed.Reverse();
        step = inner.Object.Lay().Size.Y + rows.Object.Get<Line>()!.Gap.Y;
        Pose(0);
    }

    /// <summary>So many rows have been passed.</summary>
    public int Reached { get; private set; }

    /// <param name="share">Of the time that it takes.</param>
    public void Pose(float share)
    {
        var climbed = Ease.InOutSine(share) * passed.Count;
        Reached = (int)climbed;
        inner.Object.Lay().Nudge = new(0, step * (climbed - passed.Count));
        own.ShowPlace(from - (int)(climbed + .5f));
        foreach (var (order, row) in passed.Index())
        {
            var down = Ease.InOutSine(Math.Clamp(climbed - order, 0, 1));
            row.Object.Lay().Nudge = new(0, step * (1 - down));
            row.ShowPlace(from - order - (down < .5f ? 1 : 0));
        }
    }
}
