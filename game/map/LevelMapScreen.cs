
/// <summary>Shows the map of all levels.</summary>
public sealed class LevelMapScreen : DataContextScreen<LevelMapScreenData?>;
