namespace Gameplay.Competition;

/// <summary>The sweet beside the count rises as long as something is counted.</summary>
static class CompetitionCounterMotions
{
    const string In = "CompetitionCountIn", Count = "CompetitionCount", Out = "CompetitionCountOut";
    const float Raised = 1.15f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(In, .25f, static counter => time =>
            Pose(counter, 1 + (Raised - 1) * Ease.OutBack(time / .25f), -14 * MathF.Sin(time / .25f * MathF.PI))));
        clips.Add(new(Count, .8f, static counter => time => Pose(counter, Raised, 4 * MathF.Sin(time / .8f * MathF.Tau)), Loops: true));
        clips.Add(new(Out, .3f, static counter => time => Pose(counter, Raised - (Raised - 1) * Ease.OutBack(time / .3f), 0)));
    }

    /// <summary>Counting happens in the state IDLE, in which the sweet is raised.</summary>
    public static void Animate(StateAnimator counter) => counter
        .Add("Lying").Add("In", In).Add("IDLE", Count).Add("Out", Out)
        .Lead("Lying", "In", static counter => counter.Flag("Start")).Lead("In", "IDLE")
        .Lead("IDLE", "Out", static counter => counter.Flag("Finish")).Lead("Out", "Lying");

    static void Pose(SceneObject counter, float scale, float turn) => (counter.Scale, counter.Rotation) = (new(scale), turn);
}
