namespace Core;

public static class DeviceIdManager
{
    const string FileName = "device.id";

    /// <summary>Names this installation for good. It has a file of its own, since clearing the player's data must not change it.</summary>
    public static string GetDeviceUID()
    {
        var files = Host.One<GameFiles>();
        if (files.ReadText(FileName) is { Length: > 0 } known) return known;
        var id = Guid.NewGuid().ToString("N");
        files.WriteText(FileName, id);
        return id;
    }
}
