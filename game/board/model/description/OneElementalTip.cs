using System.Xml.Linq;

namespace Loc.Models.Config;

/// <summary>One step of a level's tutorial: what it says, which cells it leaves open, and where its hand points.</summary>
public sealed class OneElementalTip
{
    /// <summary>The place among the level's tips.</summary>
    public int Index { get; }

    /// <summary>The move before which it is shown.</summary>
    public int MoveNum { get; }
    [Spare] public bool ShouldShadow { get; }
    [Spare] public float Delay { get; set; }

    /// <summary>Where the text box stands: by an offset, or, with <see cref="UseGrid"/>, by a row of the board.</summary>
    [Spare] public int PosYOffest { get; }
    [Spare] public int GridYPos { get; }
    [Spare] public bool GridTopAlign { get; }
    public bool UseGrid { get; }

    /// <summary>No other hints while the tip is shown.</summary>
    public bool DisabledHints { get; }
    [Spare] public int SpecialShadow { get; }
    public string? SkipPos { get; }
    public List<Point> AblePoints { get; }
    public List<Point> MovingPoints { get; }
    public List<Point> HintPoints { get; }
    public string TipText { get; }
    public bool EnableTapping { get; }
    [Spare] public int TapOffset { get; }
    public bool HandVertFlipped { get; }
    public bool HandHoriFlipped { get; }

    /// <summary>The booster that is demonstrated, or -1.</summary>
    public int BoosterId { get; }
    [Spare] public bool lastTipStep { get; set; }

    public OneElementalTip(XElement tip)
    {
        Index = XMLParsingHelper.ParseIntAttr(tip, "index");
        MoveNum = XMLParsingHelper.ParseIntAttr(tip, "moveNum");
        ShouldShadow = XMLParsingHelper.ParseBoolAttr(tip, "shouldShadow");
        UseGrid = tip.Attribute("yPosition") == null;
        PosYOffest = XMLParsingHelper.ParseIntAttr(tip, "yPosition");
        GridTopAlign = UseGrid && XMLParsingHelper.ParseBoolAttr(tip, "gridAlingTop");
        GridYPos = UseGrid ? XMLParsingHelper.ParseIntAttr(tip, "gridPos") : 0;
        BoosterId = XMLParsingHelper.ParseIntAttr(tip, "boosterId", -1);
        DisabledHints = XMLParsingHelper.ParseBoolAttr(tip, "disabledHints");
        SpecialShadow = XMLParsingHelper.ParseIntAttr(tip, "ableSpecial");
        SkipPos = XMLParsingHelper.ParseStringAttr(tip, "SkipPos");
        EnableTapping = XMLParsingHelper.ParseBoolAttr(tip, "enableTapping");
        TapOffset = XMLParsingHelper.ParseIntAttr(tip, "tapOffset");
        HandVertFlipped = XMLParsingHelper.ParseBoolAttr(tip, "handVFlip");
        HandHoriFlipped = XMLParsingHelper.ParseBoolAttr(tip, "handHFlip");
        (AblePoints, MovingPoints, HintPoints) = (ReadPoints(tip, "ablePoints"), ReadPoints(tip, "movingPoints"), ReadPoints(tip, "hintPoints"));
        TipText = string.Concat(tip.Elements("text").Select(static text => text.Value));
    }

    static List<Point> ReadPoints(XElement tip, string name) => tip.Elements(name).Select(static point =>
    {
        var numbers = TipsData.ReadNumbers(point.Value);
        return new Point(numbers[0], numbers[1]);
    }).ToList();
}
