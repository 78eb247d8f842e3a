/// <summary>The pictures that the map is put together from, and the points of each where its levels lie.</summary>
public static class MapTiles
{
    public const int LevelsOnTile = 12;
    public const float Width = 1152, Height = 2048;

    /// <summary>Tiles of one place before the next begins; the last place goes on to the end.</summary>
    const int TilesInPlace = 8;

    /// <summary>Two tiles for each place. Points are counted from the upper left corner, the lowest level first.</summary>
    static readonly Vector2[][] points =
    [
        [new(430, 1926), new(190, 1890), new(310, 1612), new(560, 1636), new(806, 1600), new(900, 1300), new(380, 1000), new(608, 930), new(860, 950),
            new(860, 690), new(330, 340), new(576, 118)],
        [new(716, 1924), new(956, 1890), new(860, 1610), new(610, 1640), new(370, 1600), new(330, 1330), new(330, 1040), new(580, 1010),
            new(820, 980), new(860, 700), new(420, 430), new(560, 200)],
        [new(610, 1922), new(440, 1620), new(196, 1600), new(290, 1296), new(530, 1262), new(780, 974), new(1004, 890), new(830, 664), new(580, 684),
            new(330, 656), new(330, 394), new(560, 300)],
        [new(770, 1920), new(980, 1590), new(740, 1622), new(250, 1540), new(280, 1242), new(500, 1170), new(600, 886), new(840, 824), new(860, 570),
            new(620, 590), new(360, 300), new(560, 160)],
        [new(400, 1926), new(420, 1616), new(676, 1580), new(900, 1480), new(990, 1250), new(780, 1140), new(480, 790), new(236, 760), new(350, 470),
            new(620, 490), new(880, 440), new(760, 190)],
        [new(740, 1924), new(800, 1610), new(556, 1628), new(310, 1590), new(250, 1288), new(480, 1210), new(640, 1030), new(430, 900), new(420, 580),
            new(664, 610), new(900, 540), new(820, 260)],
        [new(390, 1926), new(370, 1626), new(620, 1656), new(866, 1616), new(880, 1356), new(640, 1300), new(720, 990), new(960, 930), new(860, 680),
            new(620, 680), new(350, 430), new(540, 296)],
        [new(370, 1924), new(390, 1650), new(640, 1668), new(890, 1620), new(1024, 1420), new(620, 960), new(370, 970), new(128, 894), new(300, 636),
            new(550, 610), new(880, 370), new(660, 240)],
        [new(780, 1922), new(790, 1634), new(546, 1656), new(300, 1606), new(262, 1296), new(446, 1144), new(470, 850), new(720, 820), new(966, 770),
            new(850, 540), new(600, 540), new(360, 290)],
        [new(560, 1926), new(570, 1640), new(820, 1624), new(1000, 1480), new(870, 1250), new(640, 1170), new(770, 970), new(800, 700), new(550, 710),
            new(300, 670), new(330, 430), new(560, 330)],
    ];

    public static int Count => (AppConfig.LevelCount + LevelsOnTile - 1) / LevelsOnTile;

    /// <summary>How far the middles of the pictures beside the tiles lie from the map's.</summary>
    public const float WingMiddle = 1186;

    /// <summary>The picture of a tile, counted from 0 at the bottom of the map.</summary>
    public static string Picture(int tile) => $"places/ground-{Place(tile)}-{Side(tile)}";

    /// <summary>What moves on it.</summary>
    public static string Scene(int tile) => $"places/tile-{Place(tile)}-{Side(tile)}";

    /// <summary>The picture to the left or right of a tile. Below the lowest one the land goes on beside the bar.</summary>
    public static string Wing(int tile, string side) => $"places/ground-{Place(Math.Max(0, tile))}-{side}";

    /// <summary>Where a level's button lies, from the middle of its tile.</summary>
    public static Vector2 Point(int tile, int index)
    {
        var point = points[Kind(tile)][index];
        return new(point.X - Width / 2, Height / 2 - point.Y);
    }

    static int Place(int tile) => Kind(tile) / 2 + 1;

    static char Side(int tile) => Kind(tile) % 2 == 0 ? 'a' : 'b';

    static int Kind(int tile)
    {
        var place = Math.Min(tile / TilesInPlace, points.Length / 2 - 1);
        return place * 2 + tile % 2;
    }
}
