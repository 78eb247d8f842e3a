using System.Globalization;

namespace Core;

[Spare]
public static class VersionUtils
{
    /// <summary>One number for a version such as 1.2.3, each part worth ten times the next; 0 when it is no version.</summary>
    public static int ToInt(string versionString, int parts = 0)
    {
        var pieces = versionString.Split('.');
        if (parts == 0 || parts > pieces.Length) parts = pieces.Length;
        var sum = 0;
        for (var i = 0; i < pieces.Length; i++)
        {
            if (!int.TryParse(pieces[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number))
            {
                Log.Warning($"[VersionUtils, Compare] -> Version : {versionString} , unknown format. \"{pieces[i]}\" is not a number.");
                return 0;
            }
            if (i < parts) sum = sum * 10 + number;
        }
        return sum;
    }

    /// <summary>Says whether the new version lies under or above the current one.</summary>
    public static VersionCompareResult Compare(string currentVersion, string newVersion) =>
        ToInt(newVersion).CompareTo(ToInt(currentVersion)) switch
        {
            < 0 => VersionCompareResult.UNDER,
            > 0 => VersionCompareResult.UPPER,
            _ => VersionCompareResult.SAME,
        };
}
