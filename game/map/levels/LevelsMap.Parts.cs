/// <content>Loading and unloading the parts of the map as it scrolls.</content>
public sealed partial class LevelsMap
{
    /// <summary>How much larger than the view the area is in which parts are loaded, and outside of which they are given up.</summary>
    public float MaskScaleActivation { get; set; } = 2;
    public float MaskScaleDeactivation { get; set; } = 2.2f;

    /// <summary>Loads what has come near, and then gives up what is far away.</summary>
    public void UpdateLevelMapParts(bool withAnimation)
    {
        if (isMapLoading) return;
        if (!mapParts.Exists(part => !part.IsLoaded && IsNear(part, MaskScaleActivation))) return;
        isMapLoading = withAnimation;
        if (withAnimation) Run(LoadParts());
        else
            foreach (var part in mapParts)
                if (!part.IsLoaded && IsNear(part, MaskScaleActivation)) SpawnPart(part);
    }

    public void SpawnPart(LevelMapPart part)
    {
        part.Init(mapParts.IndexOf(part) + 1);
        AddLevelUpIdleIcons(part);
    }

    /// <summary>Brings a point of the land into the middle of the view, as far as the map reaches.</summary>
    public void FocusScrollOnPoint(Vector2 point)
    {
        var (view, whole) = (scrollRect.Object.Lay().Size.Y, Container.Lay().Size.Y);
        scrollRect.NormalizedPosition = Math.Clamp((point.Y * land.Scale.Y - view / 2) / (whole - view), 0, 1);
    }

    void UpdateScrollAndSpawnMap()
    {
        var active = Progress.LastUnlockedLevel;
        if (mapParts.Find(part => part.Contains(active)) is not { } home)
        {
            Log.Warning($"Can't find active map part for level {active}");
            return;
        }
        SpawnPart(home);
        if (home.GetLevel(active) is not { } level)
        {
            Log.Warning($"Can't find active level {active} in mapPart {home.Id}");
            return;
        }
        FocusScrollOnPoint(new(0, ViewOf(level)));
        isMapLoading = false;
        UpdateLevelMapParts(false);
        ScrollActivator();
    }

    /// <summary>One part a step, so that the map never stops while the player flings it.</summary>
    IEnumerator<Wait> LoadParts()
    {
        foreach (var part in mapParts)
            if (part.IsLoaded && !IsNear(part, MaskScaleDeactivation)) part.DeInit();
        foreach (var part in mapParts)
        {
            if (part.IsLoaded || !IsNear(part, MaskScaleActivation)) continue;
            SpawnPart(part);
            yield return Wait.Step;
        }
        isMapLoading = false;
        ScrollActivator();
    }

    /// <summary>Whether a part lies within the view's height, stretched by a factor about its middle.</summary>
    bool IsNear(LevelMapPart part, float scale)
    {
        var reach = scrollRect.Object.Lay().Size.Y * scale / 2;
        var bottom = scrollRect.Object.ToLocal(part.Object.WorldPosition).Y;
        return bottom < reach && bottom + MapTiles.Height * land.Scale.Y > -reach;
    }

    void ScrollActivator() => scrollRect.Enabled = !isMapLoading && !IsOpening;
}
