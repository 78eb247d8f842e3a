using ContentBuilder;
using ContentBuilder.Sounds;
using SkiaSharp;

// Lets the drawing library use what this processor is fast at. It changes its code one function after the other: whoever draws meanwhile
// gets parts of both, which write past the end of a picture. So it happens before there are threads.
SKGraphics.Init();

switch (args)
{
    case ["strips", var built, var folder]:
        Strips.Draw(built, folder);
        return 0;
    case ["check-sounds", var sources, var built]:
        return SoundCheck.Run(sources, built);
    case [var sources, var built]:
        return Build.Run(new Recipes(sources).All, built);
    default:
        Console.Error.WriteLine("""
            ContentBuilder SOURCES BUILT                 builds what has changed
            ContentBuilder strips BUILT FOLDER           draws the frames of all animations into pictures
            ContentBuilder check-sounds SOURCES BUILT    measures the sounds and reads the music's harmony
            """);
        return 1;
}
