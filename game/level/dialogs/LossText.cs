/// <summary>Says how near a lost level was to being won.</summary>
static class LossText
{
    const int FewPieces = 9;

    /// <summary>With more left than this share of all that was asked for, nobody would call it close.</summary>
    const float CloseShare = .2f;

    static readonly string[] colours = ["red", "green", "orange", "pink", "yellow", "blue", "turquoise"];

    public static string Of(CompleteLevelData data, IReadOnlyList<IGoal> goals)
    {
        if (data.IsNoMoreMoves) return LocalizationFieldKey.TXT_Outof.Translate();
        var open = goals.Where(static goal => goal.Current < goal.Total).ToList();
        var left = open.Sum(static goal => goal.Total - goal.Current);
        if (data.IsManualQuit || left > CloseShare * goals.Sum(static goal => goal.Total)) return LocalizationFieldKey.ui_defeat_again.Translate();
        return open.Count == 1 && left <= FewPieces && Name(open[0]) is { } name
            ? LocalizationFieldKey.ui_defeat_missing.Translate(Language.Translate($"ui_missing_{name}{(left == 1 ? "_1" : "")}", left))
            : LocalizationFieldKey.Defeat_text1.Translate();
    }

    /// <summary>What the texts call a goal; null for what they have no word for.</summary>
    static string? Name(IGoal goal) => goal is RemoveSimpleGoal simple ? colours[simple.Color] : LocGoalsList.GetGoalType(goal) switch
    {
        ElementType.LinearBombs => "special",
        var type => PieceTable.Of(type) switch
        {
            BombKind => "special",
            { Goal: not GoalUse.Never } => $"{type}",
            _ => null,
        },
    };
}
