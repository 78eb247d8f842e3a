/// <summary>All clips that the game plays, but for those by which views come and go.</summary>
static class Motions
{
    public static void AddTo(Clips clips)
    {
        CompetitionCounterMotions.AddTo(clips);
        CompetitionMotions.AddTo(clips);
        DailyBonusMotions.AddTo(clips);
        DiamondMotions.AddTo(clips);
        GoldenPotMotions.AddTo(clips);
        LevelMotions.AddTo(clips);
        LevelUpDialogMotions.AddTo(clips);
        LevelUpMapMotions.AddTo(clips);
        LuckyBoxMotions.AddTo(clips);
        MapButtonMotions.AddTo(clips);
        MapLevelClips.AddTo(clips);
    }
}
