namespace Core;

public static class LinkHelper
{
    /// <summary>Shows the game's page in the store where the player can update or rate it.</summary>
    public static void OpenGameInMarket() => Host.One<Device>().Open(AppConfig.LinkMarket);
}
