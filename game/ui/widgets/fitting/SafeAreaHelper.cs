/*
 * Chooses between two sources for the usable rectangle. From LevelWithNotch on, the rectangle that
 * Display reports is taken as it is; below that level it is worked out from the screen's size and
 * a list of phones. Display is asked anew at each access, so nothing is kept here between calls.
 */
namespace Core.UI;

/// <summary>Knows the part of the screen that no notch covers.</summary>
public static class SafeAreaHelper
{
    /// <summary>Older systems know nothing of notches, so the phones that have one are listed here.</summary>
    public const int LevelWithNotch = 28;

    const float NotchShare = .075f;

    /// <summary>
    /// Brand and model are compared as a pair, exactly and with regard to case, which is why one
    /// brand stands here in two spellings. A new entry must match the text of Display.Brand and
    /// Display.Model to the letter.
    /// </summary>
    static readonly HashSet<(string Brand, string Model)> androidNotchDevices =
    [
        ("Asus", "ZenFone 5"),
        ("Asus", "ZenFone 5z"),
        ("google", "Pixel 3 XL"),
        ("Huawei", "P20"),
        ("Huawei", "P20 Plus"),
        ("Huawei", "P20 Lite"),
        ("Huawei", "ANE-LX1"),
        ("Huawei", "Honor 10"),
        ("Huawei", "Nova 3"),
        ("Huawei", "Nova 3i"),
        ("Leagoo", "S9"),
        ("LG", "G7"),
        ("LG", "G7 ThinQ"),
        ("LG", "G7+ ThinQ"),
        ("LG", "LM-Q910"),
        ("LG", "G7 One"),
        ("LG", "LM-G710"),
        ("LG", "LM-V405"),
        ("LG", "V40 ThinQ"),
        ("Nokia", "6.1 Plus"),
        ("OnePlus", "6"),
        ("OnePlus", "A6003"),
        ("ONEPLUS", "A6000"),
        ("OnePlus", "OnePlus A6003"),
        ("OnePlus", "ONEPLUS A6013"),
        ("OnePlus", "ONEPLUS A6000"),
        ("Oppo", "R15"),
        ("Oppo", "R15 Pro"),
        ("Oppo", "F7"),
        ("Oukitel", "U18"),
        ("Sharp", "Aquos S3"),
        ("Vivo", "V9"),
        ("Vivo", "X21"),
        ("Vivo", "X21 UD"),
        ("xiaomi", "MI 8"),
        ("xiaomi", "MI 8 Explorer Edition"),
        ("xiaomi", "MI 8 SE"),
        ("xiaomi", "MI 8 UD"),
        ("xiaomi", "MI8Lite"),
        ("xiaomi", "POCO F1"),
        ("xiaomi", "Redmi 6 Pro"),
    ];

    static Display Display => Host.One<Display>();

    public static SafeArea SafeArea => GetAndroidSDKLevel() >= LevelWithNotch ? Display.SafeArea : GetAndroidDeviceSafeArea();

    public static int GetAndroidSDKLevel() => Display.SystemLevel;

    /// <summary>
    /// A listed phone of 1000 by 2000 pixels loses 2000 * .075 = 150 at the top, which gives (0,
    /// 150, 1000, 1850). Without a listed notch the whole screen is returned.
    /// </summary>
    public static SafeArea GetAndroidDeviceSafeArea()
    {
        var (size, notch) = (Display.Size, HasPhysicalNotch() ? MathF.Round(Display.Size.Y * NotchShare) : 0);
        return new(0, notch, size.X, size.Y - notch);
    }

    public static bool HasPhysicalNotch() => androidNotchDevices.Contains((Display.Brand, Display.Model));
}
