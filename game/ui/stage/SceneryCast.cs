using SkiaSharp;

namespace Core.UI;

/// <summary>All that moves in a scene, in the order in which it is drawn.</summary>
sealed class SceneryCast
{
    readonly List<(SceneryPut Put, List<SceneryActor> Actors)> things = [];
    readonly SKColor tint;

    public SceneryCast(SceneryLook look)
    {
        var table = Host.One<SceneryTable>();
        tint = table.Lights[look.Light].Tint;
        foreach (var put in table.Scenes[look.Scene].Puts)
            if (put.IsIn(look) && put.Moments == null) things.Add((put, [.. put.Thing.Parts.Select((part, number) => new SceneryActor(put, part, number)).Skip(put.StillCount)]));
    }

    /// <param name="scale">Pixels that a unit of the scene takes.</param>
    /// <param name="place">Leads from the still picture's pixels to the window's.</param>
    public void Draw(Brush brush, double time, float scale, Matrix3x2 place)
    {
        foreach (var (put, actors) in things)
        {
            var (moved, width, alpha) = put.Fly(time);
            var thing = put.Place(moved, width) * Matrix3x2.CreateScale(scale);
            foreach (var actor in actors) actor.Draw(brush, time, thing, scale, place, alpha * put.Alpha, tint);
        }
    }
}
