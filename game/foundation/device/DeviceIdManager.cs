namespace Core;

public static class DeviceIdManager
{
    const string FileName = "device.id";

    sealed class Known
    {
        public string? Id;
    }

    /// <summary>
    /// Names this installation for good, or for this run where nothing can be written. It has a file of its own, since clearing the player's
    /// data must not change it.
    /// </summary>
    public static string GetDeviceUID() => Host.One<Known>().Id ??= Read() ?? Make();

    static string? Read() => Host.One<GameFiles>().ReadText(FileName) is { Length: > 0 } known ? known : null;

    static string Make()
    {
        var id = Guid.NewGuid().ToString("N");
        Host.One<GameFiles>().WriteText(FileName, id);
        return id;
    }
}
