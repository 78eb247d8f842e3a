/// <content>Starting anew.</content>
public sealed partial class LocalSaveData
{
    public void ClearSavedData(bool clearAllData)
    {
        if (clearAllData) ClearAllData();
        else ClearProgressData();
        // Copies the stored boosters back into the player's data and reads the score, star and
        // loss tables again, so memory follows storage.
        FetchFromLocalStorage();
    }

    /// <summary>Gives the player at least as many boosters as a new player gets.</summary>
    public void SetDefaultBoosters()
    {
        foreach (var booster in App.Models.User.Boosters)
        {
            var least = App.Models.RemoteConfig.DefaultBoosterCount(booster.Type);
            // Only ever raises a count: with a least of 3, a player with 1 gets 3, and one with 7
            // keeps 7.
            if (booster.Count.Value >= least) continue;
            booster.Count.Value = least;
            // The stored count must change too, because FetchFromLocalStorage copies it over the
            // player's.
            boosters[(int)booster.Type] = least;
        }
    }

    void ClearAllData()
    {
        // Excluded from the reset below, so these three survive even a full clearing.
        IStoredValue[] kept = [PotDialogShowDate, SessionNumber, AnyMatchByPlayer];
        foreach (var value in StoredValues().Except(kept)) value.Reset();
        InstallDate.Value = TimeUtils.UtcNow;
        LastPlayedDateTime.Value = TimeUtils.UtcNow;
        RemoveAdsDialogShown = false;
        SetDefaultBoosters();
        // The level tables are private fields, which StoredValues doesn't find, so the loop above
        // has left them as they were.
        ClearLevelsProgress();
    }

    /// <summary>Tells nobody: that follows when everything is clear.</summary>
    void ClearProgressData()
    {
        MaxDoneLevel.SetValueForced(0);
        LastShowedLevel.SetValueForced(0);
        SetDefaultBoosters();
        ClearLevelsProgress();
    }

    void ClearLevelsProgress()
    {
        stars.Clear(settings);
        scores.Clear(settings);
        loses.Clear(settings);
    }

    /// <summary>All values that are properties of this class.</summary>
    IEnumerable<IStoredValue> StoredValues() =>
        GetType().GetProperties().Where(property => property.PropertyType.IsAssignableTo(typeof(IStoredValue)))
            .Select(property => (IStoredValue)property.GetValue(this)!);
}
