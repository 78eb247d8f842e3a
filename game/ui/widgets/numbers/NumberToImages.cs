/*
 * Turns a number into one sprite for each character. The bound sprite takes the first, and the
 * others are created under the same parent. Init reads the available area first, then adds the
 * digits, then fits the height and last the width; the width must come last, since fitting the
 * height changes the widths it adds up.
 */
using System.Globalization;

namespace Core.UI;

/// <summary>Shows a number as a row of digit pictures that fits the object's area.</summary>
public sealed class NumberToImages : Component
{
    const string Digits = "views/number-";

    readonly List<Sprite> allImages = [];

    [Bind] readonly Sprite imageNumber = null!;

    Vector2 maxSize;
    bool initialized;

    [Spare] public int value { get; private set; }

    /// <summary>Works once.</summary>
    public void Init(int value)
    {
        if (initialized) return;
        (this.value, initialized, maxSize) = (value, true, Object.Lay().Size);
        Object.Name = $"{Object.Name}_{value}";
        foreach (var digit in value.ToString(CultureInfo.InvariantCulture)) Add(digit);
        AdjustHeight();
        AdjustWidth();
    }

    public void AdjustHeight()
    {
        var highest = allImages.Max(image => image.Object.Lay().Size.Y);
        if (highest < maxSize.Y) return;
        // One factor for all keeps their proportions: with 40 available and 80 as the highest, a
        // digit of 50 by 80 becomes 25 by 40.
        foreach (var image in allImages) image.Object.Lay().Size *= maxSize.Y / highest;
    }

    public void AdjustWidth()
    {
        var width = allImages.Sum(image => image.Object.Lay().Size.X);
        if (width >= maxSize.X) Object.Scale = new(maxSize.X / width);
    }

    void Add(char digit)
    {
        var image = allImages.Count == 0 ? imageNumber : new SceneObject("", imageNumber.Object.Parent).Add<Sprite>();
        image.Picture = Host.One<Content>().Picture(Digits + digit);
        image.Object.Name = $"_{digit}";
        image.Object.Lay().Size = image.NaturalSize();
        allImages.Add(image);
    }
}
