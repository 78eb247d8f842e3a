using System.Numerics;
using Engine;

namespace Tests;

public sealed class LayoutTests : IDisposable
{
    /// <summary>Asks for a place in its creation hook, before anything was drawn.</summary>
    sealed class Asker : Component
    {
        public Vector2 Seen;

        protected override void OnCreated() => Seen = Object.WorldPosition;
    }

    readonly TestHost test = new();
    readonly SceneObject parent = new("Parent");

    public LayoutTests() => parent.Lay().Size = new(600, 400);

    public void Dispose() => test.Dispose();

    SceneObject Child(float width, float height = 100)
    {
        var child = new SceneObject("Child", parent);
        child.Lay().Size = new(width, height);
        return child;
    }

    [Theory]
    [InlineData(0f, -250f, -100f)]
    [InlineData(.5f, -75f, 75f)]
    [InlineData(1f, 100f, 250f)]
    public void A_row_stands_where_its_alignment_says_and_closes_up_when_one_goes(float align, float first, float last)
    {
        var row = parent.Add<Line>();
        (row.Gap, row.Align) = (new(50), align);
        var (one, middle, other) = (Child(100), Child(500), Child(100));
        middle.IsOn = false;
        Assert.Equal((first, last), (one.Position.X, other.Position.X));
        one.Destroy();
        Assert.Equal(-250 + align * 500, other.Position.X);
    }

    [Fact]
    public void Places_are_right_inside_creation_hooks_and_follow_the_window()
    {
        var column = parent.Add<Line>();
        (column.IsColumn, column.Align) = (true, 0);
        Child(100, 150);
        var asker = new SceneObject("Asker", parent);
        asker.Lay().Size = new(100, 50);
        Assert.Equal(new(0, 25), asker.Add<Asker>().Seen);

        parent.Lay().Fill();
        Assert.Equal(1024 - 175, asker.WorldPosition.Y);
        test.Host.Screen.Resize(900, 2100);
        Assert.Equal(1344 - 175, asker.WorldPosition.Y);
    }

    [Fact]
    public void What_cannot_be_measured_holds_up_nothing_else()
    {
        using var patient = new TestHost { ExpectsExceptions = true };
        new SceneObject("Broken").Add<Broken>().Object.Lay().FitsWidth = true;
        var row = new SceneObject("Row");
        row.Lay().FitsWidth = true;
        row.Add<Line>();
        for (var i = 0; i < 2; i++) new SceneObject("Child", row).Lay().Size = new(100);
        Assert.Equal(200, row.Lay().Size.X);
    }

    sealed class Broken : Drawable
    {
        public override Vector2 NaturalSize(float width) => throw new InvalidOperationException();

        protected override void Draw(Brush brush) { }
    }

    [Fact]
    public void A_grid_breaks_into_rows_and_is_as_high_as_they_are()
    {
        var grid = parent.Add<Grid>();
        (grid.Cell, grid.Gap) = (new(200, 100), new(50, 20));
        parent.Lay().FitsHeight = true;
        var children = Enumerable.Range(0, 3).Select(_ => Child(200)).ToList();
        Assert.Equal(220, parent.Lay().Size.Y);
        Assert.Equal([new(-125, 60), new(125, 60), new(0, -60)], children.Select(child => child.Position));
    }

    [Fact]
    public void Words_give_way_when_their_row_is_too_short()
    {
        parent.Add<Line>();
        var label = new SceneObject("Words", parent).Add<Label>();
        var area = label.Object.Lay();
        (area.FitsWidth, area.FitsHeight) = (true, true);
        Child(500);
        label.Text = "i";
        var narrow = area.Size.X;
        label.Text = "A longer text that never fits";
        Assert.True(narrow < 100);
        Assert.Equal(100, area.Size.X, .1f);
    }
}
