using System.Globalization;
using System.Xml.Linq;

namespace Loc.Models.Config;

/// <summary>The tutorial of one level, whose steps are given out one by one.</summary>
public sealed class TipsData
{
    int lastIndex;

    public int LevelNum { get; }
    [Spare] public bool CanEndBomb { get; }

    /// <summary>The colours of the first new pieces, or null.</summary>
    public List<int>? Colors { get; }
    public List<OneElementalTip> TipsList { get; }

    public TipsData(XElement tips)
    {
        LevelNum = XMLParsingHelper.ParseIntAttr(tips, "levelNum");
        CanEndBomb = XMLParsingHelper.ParseBoolAttr(tips, "canEndBomb");
        Colors = XMLParsingHelper.ParseStringAttr(tips, "colors") is { } colors ? ReadNumbers(colors) : null;
        TipsList = tips.Elements("oneTip").Select(static tip => new OneElementalTip(tip)).ToList();
    }

    /// <summary>Begins with the first step again.</summary>
    public void Initialize() => lastIndex = 0;

    /// <summary>The next step, when this move is its turn; else null.</summary>
    public OneElementalTip? GetElemtalTip(int playerTurns)
    {
        var tip = TipsList.Find(tip => tip.MoveNum == playerTurns && tip.Index == lastIndex);
        if (tip != null) lastIndex++;
        return tip;
    }

    internal static List<int> ReadNumbers(string text) =>
        text.Split(',').Select(static number => int.Parse(number, CultureInfo.InvariantCulture)).ToList();
}
