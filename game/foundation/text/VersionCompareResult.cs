/*
 * Places the new version against the current one: UNDER means the new is lower.
 */
namespace Core;

public enum VersionCompareResult
{
    SAME = 0,
    UNDER = 1,
    UPPER = 2,
}
