namespace Tests.Interface;

public sealed class WidgetTests : IDisposable
{
    sealed class OldPhone(string brand, string model) : Display
    {
        public override int SystemLevel => 27;
        public override string Brand => brand;
        public override string Model => model;
        public override Vector2 Size => new(1080, 2160);
    }

    readonly TestHost test = new();
    readonly SceneObject thing = new("Thing");

    public WidgetTests() => thing.Lay().Size = new(200);

    public void Dispose() => test.Dispose();

    static T Part<T>(string name, SceneObject parent) where T : Component, new()
    {
        var part = new SceneObject(name, parent);
        part.Lay().Size = new(50);
        return part.Add<T>();
    }

    [Theory]
    [InlineData(true, .2f, 1)]
    [InlineData(true, 1f, 2)]
    [InlineData(false, 3f, 1)]
    public void A_held_button_repeats_itself_only_when_it_should(bool isAutomatic, float seconds, int clicks)
    {
        var (button, count) = (thing.Add<AutoButton>(), 0);
        button.automodeActive = isAutomatic;
        button.OnClick += () => count++;
        test.Host.Input.MovePointer(360, 640);
        test.Host.Input.PressPointer();
        test.Seconds(seconds);
        test.Host.Input.ReleasePointer();
        test.Steps();
        Assert.Equal(clicks, count);
    }

    [Theory]
    [InlineData(90, 80)]
    [InlineData(110, 120)]
    [InlineData(30, 40)]
    public void A_tiled_picture_ends_with_a_whole_tile(float width, float fixedWidth)
    {
        thing.Lay().SetWidth(width);
        thing.Add(new WidthImageFixer { minWidth = 40, repeatedWidth = 20 });
        Assert.Equal(fixedWidth, thing.Lay().Size.X);
    }

    [Theory]
    [InlineData("LG", "G7", 162)]
    [InlineData("OnePlus", "A6000", 0)]
    public void A_panel_stays_below_the_notches_of_old_phones(string brand, string model, float notch)
    {
        test.Host.Provide<Display>(new OldPhone(brand, model));
        thing.Lay().Fill();
        var scaler = thing.Add<SafeAreaScaler>();
        Assert.Equal(notch * 2048 / 2160, scaler.ScreenOffsets.X, .01f);
        Assert.Equal(0, scaler.ScreenOffsets.Y, .01f);
        Assert.Equal(2048 - scaler.ScreenOffsets.X, thing.Lay().Size.Y, .01f);
    }

    [Fact]
    public void A_number_can_be_clicked_and_typed_and_keeps_its_last_good_value()
    {
        var numbers = new SceneObject("numfield", thing);
        Part<Button>("decrementButton", numbers);
        Part<Button>("incrementButton", numbers);
        Part<Label>("valueText", numbers);
        var entry = Part<TextEntry>("inputText", thing);
        Binder.Attach<InputNumField>(thing);
        var field = numbers.Get<NumField>()!;
        var changes = 0;
        field.OnValueChange += _ => changes++;

        field.DecrementValue();
        Assert.Equal((0, 0), (field.Value, changes));
        entry.Text = "1a2";
        Assert.Equal((12, 1), (field.Value, changes));
        entry.Text = "";
        entry.Text = "99999999999";
        field.IncrementValue();
        Assert.Equal((13, "13", 2), (field.Value, entry.Text, changes));
    }

    [Fact]
    public void A_number_in_pictures_fits_its_room()
    {
        Part<Sprite>("imageNumber", thing);
        thing.Lay().Size = new(60, 30);
        var number = Binder.Attach<NumberToImages>(thing);
        number.Init(105);
        number.Init(7);
        Assert.Equal("Thing_105", thing.Name);
        Assert.Equal(["_1", "_0", "_5"], thing.Children.Select(child => child.Name));
        Assert.Equal(30, thing.Children.Max(child => child.Lay().Size.Y), .01f);
        Assert.True(thing.Children.Sum(child => child.Lay().Size.X) * thing.Scale.X <= 60.01f);
    }

    /// <summary>The last of three letters begins after 0.3 seconds and takes one more; the report of the growth needs that much time.</summary>
    [Theory]
    [InlineData(1.95f, true, "in at 1.3, out at 3.2")]
    [InlineData(1f, true, "out at 2.2")]
    [InlineData(1.95f, false, "in at 1.3")]
    public void Letters_grow_and_shrink_one_after_the_other(float shown, bool shrinks, string reports)
    {
        thing.Add<Label>().Text = "abc";
        var text = thing.Add(new TMPTextAnimation { symbolPauseDuration = .1f, lineShowDuration = shown, PlayReverse = shrinks });
        var (heard, begin) = (new List<string>(), test.Host.Clock.RealTime);
        text.OnAnimatedIn += () => heard.Add(FormattableString.Invariant($"in at {test.Host.Clock.RealTime - begin:0.0}"));
        text.OnAnimatedOut += () => heard.Add(FormattableString.Invariant($"out at {test.Host.Clock.RealTime - begin:0.0}"));
        test.Seconds(.5f);
        Assert.True(text.GetScale(0).X > text.GetScale(1).X && text.GetScale(1).X > text.GetScale(2).X);
        test.Seconds(4);
        Assert.Equal(reports, string.Join(", ", heard));
        Assert.Equal(shrinks ? 0 : 1, thing.Children[^1].Scale.X);
    }

    [Fact]
    public void Letters_stand_on_their_curve()
    {
        thing.Add<Label>().Text = "i i";
        thing.Add(new TMPTextAnimation { AutoPlay = false, lineVertexCurve = static place => place * (1 - place), lineCurveScale = 100 });
        test.Steps();
        var (left, right) = (thing.Children[0], thing.Children[1]);
        Assert.Equal(left.Position.X, -right.Position.X, .01f);
        Assert.Equal(left.Position.Y, right.Position.Y, .1f);
        Assert.InRange(left.Rotation, 5, 85);
        Assert.Equal(left.Rotation, -right.Rotation, 1f);
    }
}
