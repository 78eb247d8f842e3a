using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public sealed class OrderTests : IDisposable
{
    readonly TestHost test = new();

    public void Dispose() => test.Dispose();

    SKColor Top => new Photo(test.Host)[0, 0];

    static Canvas NewCanvas(int order, SceneObject? parent = null)
    {
        var canvas = new SceneObject("Canvas", parent).Add<Canvas>();
        canvas.Order = order;
        return canvas;
    }

    [Fact]
    public void Layers_count_before_orders_and_orders_before_the_tree()
    {
        var (first, second) = (Photo.Square(SKColors.Red), Photo.Square(SKColors.Green));
        Assert.Equal(SKColors.Green, Top);
        first.Order = 1;
        Assert.Equal(SKColors.Red, Top);
        second.Layer = Layers.Effects;
        Assert.Equal(SKColors.Green, Top);
        test.Host.Renderer.Layers.Add("Highest", above: Layers.UIEffects);
        first.Layer = "Highest";
        Assert.Equal(SKColors.Red, Top);
    }

    [Fact]
    public void On_a_tie_the_dialog_lies_over_the_board()
    {
        var dialog = NewCanvas(29);
        Photo.Square(SKColors.Blue, dialog.Object);
        var piece = Photo.Square(SKColors.Red);
        piece.Order = 29;
        Assert.Equal(SKColors.Blue, Top);
        Assert.True(Stacking.Order.Compare(dialog.Object.Children[0], piece.Object) > 0);
        piece.Order = 30;
        Assert.Equal(SKColors.Red, Top);
        Assert.True(Stacking.Order.Compare(dialog.Object.Children[0], piece.Object) < 0);
    }

    [Fact]
    public void A_part_of_a_canvas_can_be_raised_over_everything_and_put_back()
    {
        var screen = NewCanvas(0);
        var button = Photo.Square(SKColors.Yellow, screen.Object);
        Photo.Square(SKColors.Blue, screen.Object);
        Photo.Square(SKColors.Red).Order = 5;
        Assert.Equal(SKColors.Red, Top);
        var raised = button.Object.Add<Canvas>();
        raised.Order = 10;
        Assert.Equal(SKColors.Yellow, Top);
        raised.Enabled = false;
        Assert.Equal(SKColors.Red, Top);
        button.Order = 6;
        Assert.Equal(SKColors.Yellow, Top);
        button.HasOwnPlace = false;
        Assert.Equal(SKColors.Red, Top);
    }

    [Fact]
    public void A_group_fades_as_one_picture_also_where_a_part_has_its_own_place()
    {
        var group = new SceneObject("Group", NewCanvas(0).Object).Add<Group>();
        Photo.Square(SKColors.Red, group.Object);
        Photo.Square(SKColors.Blue, group.Object);
        group.Alpha = .5f;
        Assert.Equal(0, Top.Red);
        Assert.InRange(Top.Blue, 126, 129);
        Photo.Square(SKColors.White, NewCanvas(1, group.Object).Object);
        Assert.InRange(Top.Green, 126, 129);
    }

    [Fact]
    public void A_fading_group_is_seen_after_something_that_has_shrunk_to_nothing()
    {
        var canvas = NewCanvas(0).Object;
        Photo.Square(SKColors.White, canvas).Object.Scale = Vector2.Zero;
        var group = new SceneObject("Group", canvas).Add<Group>();
        Photo.Square(SKColors.Red, group.Object);
        group.Alpha = .5f;
        Assert.InRange(Top.Red, 126, 129);
    }

    [Fact]
    public void A_fading_part_with_its_own_place_leaves_its_neighbours_as_they_are()
    {
        var screen = NewCanvas(0);
        var faded = new SceneObject("Faded", screen.Object);
        faded.Add<Group>().Alpha = .5f;
        faded.Add<Canvas>().Order = 1;
        Photo.Square(SKColors.Red, screen.Object);
        Assert.Equal(SKColors.Red, Top);
    }

    [Fact]
    public void A_mask_cuts_what_lies_below_it_and_not_what_lies_beside()
    {
        var canvas = NewCanvas(0);
        var window = Photo.Square(SKColors.Gray, canvas.Object);
        window.Object.Add<Mask>();
        Photo.Square(SKColors.Red, window.Object, size: 300);
        var raised = Photo.Square(SKColors.Green, window.Object, x: 50);
        raised.Order = 3;
        var photo = new Photo(test.Host);
        Assert.Equal(SKColors.Red, photo[-40, 0]);
        Assert.Equal(SKColors.Black, photo[-60, 0]);
        Assert.Equal(SKColors.Green, photo[45, 0]);
        Assert.Equal(SKColors.Black, photo[60, 0]);
    }
}
