using Engine;

namespace Tests;

public sealed class ControlTests : IDisposable
{
    readonly TestHost test = new();
    readonly Finger finger;
    readonly SceneObject thing = new("Control");

    public ControlTests()
    {
        finger = new(test.Host);
        thing.Lay().Size = new(400, 100);
        thing.Add<Box>();
        var text = new SceneObject("text", thing);
        text.Add<Label>();
    }

    public void Dispose() => test.Dispose();

    string Shown => thing.Child("text")!.Get<Label>()!.Text;

    [Fact]
    public void A_text_is_written_where_the_caret_stands_and_handed_over_at_the_end()
    {
        var (entry, input, ended) = (thing.Add<TextEntry>(), test.Host.Input, "");
        entry.Ended += text => ended = text;
        input.Type("lost");
        test.Steps();
        finger.Tap();
        test.Steps();
        Assert.True(input.IsWriting);
        Action[] acts = [() => input.Type("honey"), () => input.PressKey(Keys.Left), () => input.PressKey(Keys.Backspace), () => input.Type("k")];
        foreach (var act in acts)
        {
            act();
            test.Steps();
        }
        Assert.Equal("honk|y", Shown);
        finger.Tap(0, 500);
        Assert.Equal(("honky", "honky"), (ended, Shown));
        finger.Tap();
        input.Type("wax");
        test.Steps();
        Assert.Equal("wax|", Shown);
    }

    [Theory]
    [InlineData(Keys.Right, "honey 2|")]
    [InlineData(Keys.End, "honey 2|")]
    [InlineData(Keys.Home, " 2|honey")]
    public void An_old_text_stays_when_the_caret_is_led_to_either_end(string key, string shown)
    {
        var (entry, input) = (thing.Add<TextEntry>(), test.Host.Input);
        entry.Text = "honey";
        entry.Enter();
        input.PressKey(key);
        test.Steps();
        input.Type(" 2");
        test.Steps();
        Assert.Equal(shown, Shown);
    }

    [Fact]
    public void An_option_is_chosen_from_the_open_list()
    {
        var (list, chosen) = (thing.Add<DropDown>(), -1);
        list.Add("one", "two", "three");
        list.Changed += index => chosen = index;
        finger.Tap();
        finger.Tap(0, -50 - 150);
        Assert.Equal((1, "two", false), (chosen, Shown, list.IsOpen));
        finger.Tap();
        finger.Tap(0, 700);
        Assert.Equal((1, false), (chosen, list.IsOpen));
    }

    [Fact]
    public void A_toggle_tells_only_real_changes_and_shows_its_side()
    {
        var (on, off) = (new SceneObject("on", thing), new SceneObject("off", thing));
        var (toggle, changes) = (thing.Add<Toggle>(), 0);
        toggle.Changed += _ => changes++;
        toggle.IsOn = false;
        finger.Tap();
        Assert.Equal((1, true, true, false), (changes, toggle.IsOn, on.IsOn, off.IsOn));
    }
}
