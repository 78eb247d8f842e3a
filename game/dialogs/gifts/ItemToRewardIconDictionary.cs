/// <summary>The icons that a view has for the items of a gift.</summary>
public sealed class ItemToRewardIconDictionary(SceneObject view) : ImageDictionary<ItemType>(view, "rewardIcons")
{
    /// <summary>Lets the icons of the gift come up in a random order, and returns the seconds that this takes.</summary>
    public float ShowGift(Func<ItemType, int> count)
    {
        var delay = 0f;
        var types = Enum.GetValues<ItemType>();
        ArrayUtil.Shuffle(types);
        foreach (var type in types)
            if (TryGetValue(type, out var icon)) delay = Binder.Attach<LevelUpRewardIcon>(icon).ShowGift(count(type), delay);
        return delay;
    }

    /// <summary>What the icons show.</summary>
    public List<Present> Presents => [.. this.Select(static icon => icon.Value.Get<LevelUpRewardIcon>()!.AsPresent(icon.Key))];
}
