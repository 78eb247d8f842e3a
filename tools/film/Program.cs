using System.Globalization;
using FilmTool;

const string Help = """
    view [NAME] [LANGUAGE] [FILE]
                            draws a dialog or a screen, such as "buy a booster", in eng, ukr, ger, fra, esp, por, ita or dut;
                            without a name all of them

    LEVEL "SCRIPT" [FILE]   plays a level without a window and draws what was seen, side by side, into film.png or the file

    The script is a row of these, with semicolons between them. Cells are counted from the lower left, from 0.
    rest                    waits until the board stands still
    wait SECONDS
    tap X Y
    press X Y               a point of the window in pixels, for all that is no cell
    swipe X Y WAY           up, down, left or right
    hint                    makes the move that the game would hint at
    put X Y KIND [COLOUR]   replaces a piece, as in: put 3 2 AreaBomb 4
    win                     meets the goals
    window WIDTH HEIGHT     in pixels; to be given before film
    film STEPS [X Y X Y]    from here on takes a picture after so many steps, of all or of these cells; without it only the end is seen,
                            and as the first order it shows how the level opens
    """;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args is ["view", ..])
{
    using var gallery = new Gallery(args.ElementAtOrDefault(1) ?? "", args.ElementAtOrDefault(2) ?? "eng");
    return gallery.Draw(args.ElementAtOrDefault(3) ?? "view.png") ? 0 : 2;
}
if (args.Length < 2 || !int.TryParse(args[0], out var level) || level is < 1 or > AppConfig.LevelCount)
{
    Console.Error.WriteLine(Help);
    return 2;
}
using var camera = new Camera();
using var stage = new Stage(level, camera);
foreach (var line in args[1].Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
    try
    {
        stage.Play(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }
    catch (Exception exception) when (exception is FormatException or IndexOutOfRangeException or ArgumentException)
    {
        Console.Error.WriteLine($"\"{line}\" can't be played: {exception.Message}\n\n{Help}");
        return 2;
    }
camera.Save(args.Length > 2 ? args[2] : "film.png");
return 0;
