using Loc.Core.GridWorks.Types;
using Loc.Models.Types;

namespace ContentBuilder.Levels;

/// <summary>What the signs of a drawn board stand for.</summary>
static class Signs
{
    /// <summary>Red, green, orange, pink, yellow, blue and turquoise, as the game numbers them.</summary>
    public const string Colors = "rgopybt";

    /// <summary>Stand behind a colour.</summary>
    public static readonly (char Mark, ElementType Type)[] Colored =
    [
        ('-', ElementType.RowBomb), ('|', ElementType.ColumnBomb), ('*', ElementType.AreaBomb), ('^', ElementType.FlyBomb),
        ('%', ElementType.SpinShooter), ('=', ElementType.Form),
    ];

    /// <summary>Stand behind a surprise, each with its weight.</summary>
    public static readonly (char Mark, ElementType Type)[] Surprises =
    [
        ('-', ElementType.RowBomb), ('|', ElementType.ColumnBomb), ('*', ElementType.AreaBomb), ('^', ElementType.FlyBomb),
        ('@', ElementType.ColorBomb), ('X', ElementType.SuperBomb),
    ];

    public static readonly (char Mark, ElementType Type, Layer Layer)[] Others =
    [
        ('@', ElementType.ColorBomb, Layer.Match),
        ('X', ElementType.SuperBomb, Layer.Match),
        ('R', ElementType.Random, Layer.Match),
        ('S', ElementType.SimpleBlocker, Layer.Match),
        ('M', ElementType.MovableBlocker, Layer.Match),
        ('W', ElementType.WakeUpBlocker, Layer.Match),
        ('V', ElementType.SideVulnerable, Layer.Match),
        ('P', ElementType.SpreadingBlocker, Layer.Match),
        ('A', ElementType.AlternativeSpreadingBlocker, Layer.Match),
        ('G', ElementType.GainerBlocker, Layer.Match),
        ('E', ElementType.ElementsBasketBlocker, Layer.Match),
        ('e', ElementType.BaseSubordinate, Layer.Match),
        ('L', ElementType.Lighter, Layer.Match),
        ('C', ElementType.StaticSpinShooter, Layer.Match),
        ('D', ElementType.DropDown, Layer.Match),
        ('O', ElementType.DropDownFloated, Layer.Match),
        ('J', ElementType.Jelly, Layer.Back),
        ('F', ElementType.DropDownFieldBasket, Layer.Back),
        ('N', ElementType.DropDownColumnBasket, Layer.Fore),
        ('T', ElementType.DropDownThroughBasket, Layer.Fore),
        ('K', ElementType.BlockerLock, Layer.Blocker),
        ('I', ElementType.BackCollectable, Layer.SecondBack),
        ('i', ElementType.BaseSubordinate, Layer.SecondBack),
    ];
}
