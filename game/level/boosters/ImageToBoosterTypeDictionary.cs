/// <summary>The pictures of a view that shows a booster, one for each.</summary>
public sealed class ImageToBoosterTypeDictionary(SceneObject view) : ImageDictionary<ItemType>(view, "boostersIcons");
