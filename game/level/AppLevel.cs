/// <summary>What the screen of a level adds to the game's registry.</summary>
public static class AppLevel
{
    extension(AppControllers controllers)
    {
        public LocationsController Locations => Host.One<LocationsController>();
        public BoostersController BoosterController => Host.One<BoostersController>();
    }
}
