using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>
/// All tests run at a place whose time is five and a half hours ahead. Where it were that of Greenwich, nobody would notice the two mixed up.
/// </summary>
static class FarFromGreenwich
{
    [ModuleInitializer]
    internal static void Move()
    {
        Environment.SetEnvironmentVariable("TZ", "Asia/Kolkata");
        TimeZoneInfo.ClearCachedData();
    }
}
