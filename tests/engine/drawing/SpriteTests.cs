using Engine;
using SkiaSharp;

namespace Tests;

public sealed class SpriteTests : IDisposable
{
    readonly TestHost test = new();
    readonly ContentFolder folder = new ContentFolder().WithFrame("art/frame.picture", size: 64, border: 16);

    [Fact]
    public void A_picture_that_turns_over_is_slim_and_in_its_place_from_its_first_moment()
    {
        test.Host.Provide(folder.Open());
        var thing = new SceneObject("Card");
        thing.Lay().Size = new(100);
        thing.Scale = new(.36f, 1);
        thing.Add<Sprite>().Name = "frame";
        var photo = new Photo(test.Host);
        Assert.Equal(SKColors.Black, photo[30, 30]);
        Assert.NotEqual(SKColors.Black, photo[0, -40]);
    }

    public void Dispose()
    {
        folder.Dispose();
        test.Dispose();
    }
}
