/// <summary>The page with a few facts about the device.</summary>
public sealed class DeviceInfoTab : BaseCreatorTab
{
    static List<InfoData> Facts => DebugTools.Model.InfoList;

    protected override void InitData()
    {
        var (device, window) = (Host.One<Device>(), Object.Host.Screen.Window);
        // The list belongs to the model and outlives the page, so without this each InitData would
        // add the same facts once more.
        Facts.Clear();
        AddInfo("deviceUniqueIdentifier", DeviceIdManager.GetDeviceUID());
        AddInfo("operatingSystem", device.System);
        AddInfo("deviceType", device.Model);
        AddInfo("graphicsMemorySize", device.GraphicsMemory is { } megabytes ? $"{megabytes}" : "not told");
        // The shift by 20 bits turns bytes into whole mebibytes: 8589934592 becomes 8192.
        AddInfo("systemMemorySize", $"{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}");
        AddInfo("screenSize", $"{window.X}x{window.Y}");
    }

    /// <summary>
    /// Only reads the shared list, so InitData has to have filled it before.
    /// </summary>
    protected override void Generate()
    {
        foreach (var fact in Facts) GenerateItem<InfoItem>().UpdateData(fact);
        UpdateItemsColor();
    }

    static void AddInfo(string title, string info) => Facts.Add(new(title, info));
}
