/// <summary>The bar that fills with the score, past three stars that light up one after the other. It never goes back.</summary>
public sealed class GameProgressBarView : DataContextItem<Score>
{
    const float minValue = .03f, Faster = 3;

    /// <summary>Between the score and the bar's end, and between it and the middle of a star.</summary>
    const float FromEnd = 18, FromStar = 50;

    [Bind] readonly Sprite progressFill = null!, activeStarSprite = null!;
    [Bind] readonly List<Sprite> starImages = null!;
    [Bind] readonly List<AnimationPlayer> starAnimations = null!;
    [Bind("scoreText")] readonly Area scorePlace = null!;

    float fillingSpeed = .3f, lastProgress;
    int lastStarsCount;

    /// <summary>Triples the speed at which the bar follows the score.</summary>
    public void FastFilling() => fillingSpeed *= Faster;

    public int GetStarsProgress(float barProgress)
    {
        // A share is seldom exact, and who has just the points of a star has the star.
        var score = Math.Round((double)ContextData.ThreeStarsScore * barProgress);
        return score < ContextData.BaseScore ? 0 : score < ContextData.TwoStarsScore ? 1 : score < ContextData.ThreeStarsScore ? 2 : 3;
    }

    public void FireStar(int starNumber)
    {
        var (image, animation) = (starImages[starNumber], starAnimations[starNumber]);
        image.IsVisible = false;
        App.Media.Sfx.PlaySound(App.Media.Config.LocationSounds.ScoreStars[starNumber]);
        animation.Object.IsOn = true;
        animation.Play(done: () =>
        {
            animation.Object.IsOn = false;
            (image.Picture, image.IsVisible) = (activeStarSprite.Picture, true);
        });
    }

    protected override void OnInitialize()
    {
        progressFill.Amount = minValue;
        // The bar spans all points up to the third star.
        var first = 1 / ContextData.ThreeStarsMultiplier;
        var second = (first + 1) * .5f;
        PlaceStar(0, first);
        PlaceStar(1, second);
        PlaceScore(first, second);
        foreach (var animation in starAnimations) animation.Object.IsOn = false;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (ContextData == null || ContextData.Progress <= lastProgress) return;
        lastProgress = Math.Max(minValue, Math.Min(ContextData.Progress, lastProgress + fillingSpeed * Object.Host.Clock.Delta));
        progressFill.Amount = Math.Min(1, lastProgress);
        for (var stars = GetStarsProgress(lastProgress); lastStarsCount < stars; lastStarsCount++) FireStar(lastStarsCount);
    }

    /// <summary>Before the first star, or behind it where there is more room.</summary>
    void PlaceScore(float first, float second)
    {
        var width = Object.Lay().Size.X;
        var isBefore = first * width - FromEnd > (second - first) * width - FromStar;
        (scorePlace.AnchorMin, scorePlace.AnchorMax) = (new(isBefore ? 0 : first, .5f), new(isBefore ? first : second, .5f));
        (scorePlace.OffsetMin, scorePlace.OffsetMax) =
            (scorePlace.OffsetMin with { X = isBefore ? FromEnd : FromStar }, scorePlace.OffsetMax with { X = -FromStar });
    }

    void PlaceStar(int number, float share)
    {
        var area = starImages[number].Object.Lay();
        (area.AnchorMin, area.AnchorMax) = (new(share, .5f), new(share, .5f));
        area.AnchoredPosition = area.AnchoredPosition with { X = 0 };
    }
}
