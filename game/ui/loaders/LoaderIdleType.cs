namespace Core.UI;

/// <summary>What a loader shows while the next screen is made.</summary>
public enum LoaderIdleType
{
    None = 0,
    Static = 1,
    Tips = 2,
}
