namespace Orvane;

/// <summary>
/// Finds the rows of this device and of its player on the server, and makes those that are missing. When the server does not answer it tries again.
/// </summary>
sealed class CloudStartUp(OrvaneMain cloud, ParseDB parseDB)
{
    const float RetryAfter = 5;

    bool isRunning;

    public void InitCloud()
    {
        if (isRunning) return;
        isRunning = true;
        FindDevice();
    }

    /// <summary>Gives the player another row when the server has lost the old one.</summary>
    public void ReplacePlayer()
    {
        if (isRunning) return;
        isRunning = true;
        parseDB.CreateNewPlayer(OnNewPlayer);
    }

    void FindDevice() => parseDB.IsDeviceIFAinDB(OnDevice, CreateDevice, Retry);

    void CreateDevice() => parseDB.CreateNewDevice(created =>
    {
        if (created == null) Retry();
        else FindDevice();
    });

    void OnDevice(DeviceData device)
    {
        cloud.DataSave.CurrentDevice.Value = device.ObjectId;
        if (device.PlayerId is { Length: > 0 } player)
        {
            cloud.DataSave.PlayerId.Value = player;
            isRunning = false;
        }
        else parseDB.CreateNewPlayer(OnNewPlayer);
    }

    void OnNewPlayer(CreateParseObjectResult? created)
    {
        isRunning = false;
        if (created == null) return;
        cloud.DataSave.PlayerId.Value = created.ObjectId;
        parseDB.UpdateDevice();
        Log.Info($"Created new player with id: {created.ObjectId}");
        cloud.DispatchNewPlayerCreated();
    }

    void Retry() => DelayedCalls.AddDelayedAction(FindDevice, RetryAfter);
}
