using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Core;

public static class StringUtil
{
    /// <summary>A date as the game's server stores it. A date that is not marked as UTC is taken as if it were.</summary>
    public static Dictionary<string, object?> ToParseDateFormat(DateTime dateTime) => new()
    {
        ["__type"] = "Date",
        ["iso"] = dateTime.ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'", CultureInfo.InvariantCulture),
    };

    /// <summary>The MD5 digest of the ASCII text as upper-case pairs with dashes between.</summary>
    public static string Md5Sum(string strToEncrypt) => BitConverter.ToString(MD5.HashData(Encoding.ASCII.GetBytes(strToEncrypt)));

    /// <summary>A number for a text that is the same on every device and in every run.</summary>
    public static int Md5SumInt(string strToEncrypt) => BitConverter.ToInt32(MD5.HashData(Encoding.ASCII.GetBytes(strToEncrypt)));

    /// <summary>The whole number in the text, 0 when it is none.</summary>
    public static int ToInt(string? target) =>
        int.TryParse(target, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
