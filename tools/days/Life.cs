namespace DaysTool;

/// <summary>Plays day after day, and finds each time what was left the day before.</summary>
sealed class Life(Habits habits, Diary diary)
{
    public void Live(int days)
    {
        var folder = Directory.CreateTempSubdirectory("days").FullName;
        for (var day = 1; day <= days; day++)
        {
            diary.Begin(day);
            if (habits.Missed.Contains(day)) continue;
            foreach (var (hour, levels) in habits.Visits(day))
            {
                var local = habits.FirstDay.AddDays(day - 1).AddHours(hour);
                using var visit = new Visit(habits, folder, TimeZoneInfo.ConvertTimeToUtc(local), levels, diary);
                visit.Play();
            }
        }
        Directory.Delete(folder, true);
    }
}
