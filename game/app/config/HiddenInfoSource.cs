public enum HiddenInfoSource
{
    General = 0,
    FB = 1,
    AppsFlyer = 2,
    Enhance = 3,
}
