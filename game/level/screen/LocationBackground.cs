using SkiaSharp;

/// <summary>The garden behind the board, which changes as the player comes along.</summary>
public sealed class LocationBackground : Component
{
    const int LevelsInPlace = 48;
    const float DropSeconds = .5f, DropShare = .1f, DropReport = .4f;

    static readonly LevelBackground[] levelBackgrounds =
    [
        new(1, 48, "places/background-1-1"),
        new(49, 96, "places/background-1-2"),
        new(97, 144, "places/background-2-1"),
        new(145, 192, "places/background-2-2"),
        new(193, 240, "places/background-3-1"),
        new(241, 288, "places/background-3-2"),
        new(289, 336, "places/background-4-1"),
        new(337, 384, "places/background-4-2"),
        new(385, int.MaxValue, "places/background-5-1"),
    ];

    const int FewMoves = 5;

    [Bind] readonly LevelFriends friends = null!;

    Scenery scenery = null!;

    /// <summary>Called shortly before the picture has dropped.</summary>
    public Action? onBackAnimated { get; set; }

    /// <summary>
    /// How a level's place looks. Its neighbours have another light and other things. The makers also try out levels that lie beyond the map.
    /// </summary>
    public static SceneryLook LookOf(int levelNumber)
    {
        levelNumber = Math.Max(1, levelNumber);
        foreach (var background in levelBackgrounds)
            if (background.IsLevelSuit(levelNumber)) return SceneryLook.Of(background.backgroundPath, (levelNumber - 1) % LevelsInPlace);
        return default;
    }

    public void LoadBackground(int levelNumber)
    {
        if (LookOf(levelNumber) is { Scene: not null } look) scenery.Look = look;
        else Log.Warning("There is no background in the Resource folder");
    }

    /// <summary>The garden and those who stand in it take part in the level.</summary>
    public void Begin(LevelMoment moment)
    {
        scenery.Begin(moment);
        friends.Begin(moment);
    }

    public void OnMove(int movesLeft)
    {
        if (movesLeft == FewMoves) Begin(LevelMoment.Few);
        else friends.SeeMove();
    }

    public void SeeLoss() => friends.SeeLoss();

    /// <summary>Puts the picture back into its place. It fades in, or is there at once.</summary>
    public void RevertBackground(float duration)
    {
        Object.Host.Tweens.KillOf(this);
        Object.Lay().Fill();
        Object.Scale = Vector2.One;
        (scenery.Colour, scenery.Alpha) = (SKColors.White, duration > 0 ? 0 : 1);
        if (duration == 0) return;
        // Until then it also stays below, or the garden would go dark.
        var still = new SceneObject("still", Object.Parent) { SiblingIndex = Object.SiblingIndex };
        still.Lay().Fill();
        still.Add(new Scenery { Look = scenery.Look });
        scenery.FadeTo(1, duration).InRealTime().Then(still.Destroy);
    }

    /// <summary>The picture's lower edge sinks, as if it were drawn along by the board.</summary>
    public void AnimateDropDown()
    {
        var area = Object.Lay();
        Object.Host.Tweens.Number(0, -DropShare * area.Size.Y, DropSeconds, y => area.OffsetMin = new(0, y), this).Eased(Ease.Linear);
        if (onBackAnimated != null) DelayedCalls.AddDelayedAction(onBackAnimated, DropReport);
    }

    protected override void OnCreated() => scenery = Object.Add<Scenery>();
}
