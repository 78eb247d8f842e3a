using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class AnimationFramesTests
{
    /// <summary>Three frames of a red square of 100 units whose middle lies 100 units to the right; in the last there is nothing.</summary>
    const string Square = """
        {"v":"5.7.0","fr":60,"ip":0,"op":4,"w":400,"h":400,
        "layers":[{"ty":4,"ip":0,"op":3,"st":0,"ks":{},"shapes":[{"ty":"gr","it":[{"ty":"rc","p":{"a":0,"k":[300,200]},"s":{"a":0,"k":[100,100]},"r":{"a":0,"k":0}},
        {"ty":"fl","c":{"a":0,"k":[1,0,0,1]},"o":{"a":0,"k":100}},{"ty":"tr"}]}]}]}
        """;

    [Theory]
    [InlineData(0, 1, 100, 0)]
    [InlineData(90, 1, 0, 100)]
    [InlineData(180, 2, -200, 0)]
    [InlineData(-90, 1, 0, -100)]
    [InlineData(45, 1, 71, 71)]
    public void A_frame_looks_the_same_from_its_image_as_from_its_shapes(float rotation, float scale, float x, float y)
    {
        using var test = new TestHost();
        using var folder = new ContentFolder().With("animations/square.json", Square);
        var shown = new SceneObject("Shown") { Rotation = rotation, Scale = new Vector2(scale) }.Add<Shown>();
        shown.File = folder.Open().Animation("square");
        for (var i = 0; i < 4; i++)
        {
            shown.Frame = i;
            test.Steps();
            var photo = new Photo(test.Host);
            Assert.Equal(i < 3 ? SKColors.Red : SKColors.Black, photo[x, y]);
            Assert.Equal(SKColors.Black, photo[0, 0]);
        }
    }

    sealed class Shown : Drawable
    {
        public AnimationFile File { get; set; } = null!;
        public int Frame { get; set; }

        protected override void Draw(Brush brush) => Host.One<AnimationFrames>().Draw(brush, File, Frame);
    }
}
