using System.Numerics;
using Engine;

namespace Tests;

public sealed class PointerTests : IDisposable
{
    readonly TestHost test = new();
    readonly Finger finger;
    readonly List<string> heard = [];

    public PointerTests() => finger = new(test.Host);

    public void Dispose() => test.Dispose();

    static T Place<T>(string name, SceneObject? parent = null, float x = 0, float size = 200) where T : Component, new()
    {
        var thing = new SceneObject(name, parent);
        thing.Lay().Size = new(size);
        thing.Position = new Vector2(x, 0);
        thing.Add<Box>();
        return thing.Add<T>();
    }

    Button NewButton(string name, SceneObject? parent = null, float x = 0)
    {
        var button = Place<Button>(name, parent, x);
        button.Pressed += () => heard.Add($"{name} pressed");
        button.Released += () => heard.Add($"{name} released");
        button.Clicked += () => heard.Add($"{name} clicked");
        return button;
    }

    [Fact]
    public void The_press_goes_to_what_is_drawn_on_top_and_a_shield_keeps_it_from_the_rest()
    {
        NewButton("low");
        var high = new SceneObject("view").Add<Canvas>();
        high.Order = 5;
        high.Object.Lay();
        NewButton("high", high.Object);
        NewButton("last");
        finger.Tap();
        Assert.Equal(["high pressed", "high released", "high clicked"], heard);

        heard.Clear();
        var shield = Place<Shield>("shield", high.Object);
        finger.Tap();
        Assert.Empty(heard);

        shield.Object.Add<Group>().CatchesTouches = false;
        finger.Tap(50);
        Assert.Equal(3, heard.Count);
    }

    /// <summary>The second of two quick clicks, or one that was on its way already, meant what lay there before.</summary>
    [Theory]
    [InlineData(0, .1f, false)]
    [InlineData(10, .3f, false)]
    [InlineData(0, 1, true)]
    [InlineData(60, .1f, true)]
    public void What_comes_up_under_the_resting_pointer_takes_no_click_until_it_can_have_been_seen(float moves, float after, bool counts)
    {
        NewButton("old");
        finger.Tap();
        test.Seconds(1);
        heard.Clear();
        NewButton("new");
        test.Seconds(after);
        finger.Tap(moves);
        Assert.Equal(counts, heard.Contains("new clicked"));
    }

    [Fact]
    public void The_release_goes_to_what_was_pressed_and_only_there_is_it_a_click()
    {
        NewButton("one", x: -300);
        NewButton("other", x: 300);
        finger.Press(-300, 0);
        finger.Move(300, 0);
        finger.Release();
        Assert.Equal(["one pressed", "one released"], heard);
    }

    [Fact]
    public void A_button_hears_what_lies_on_it_and_rests_with_its_group()
    {
        var button = NewButton("button");
        Place<Shield>("picture", button.Object);
        var view = button.Object.Add<Group>();
        view.IsInteractable = false;
        finger.Tap();
        Assert.Equal(["button pressed", "button released"], heard);
        view.IsInteractable = true;
        finger.Tap();
        Assert.Equal("button clicked", heard[^1]);
    }

    [Fact]
    public void Dragging_a_list_moves_it_in_place_of_pressing_its_buttons()
    {
        var list = Place<ScrollView>("list", size: 400);
        var content = new SceneObject("content", list.Object);
        var area = content.Lay();
        (area.AnchorMin, area.AnchorMax, area.Pivot, area.SizeDelta) = (new(0, 1), Vector2.One, new(.5f, 1), new(0, 1000));
        NewButton("row", content).Object.Position = new(0, -350);

        finger.Press(0, -150);
        for (var y = -140; y <= 60; y += 10) finger.Move(0, y);
        Assert.Equal(["row pressed", "row released"], heard);
        var held = list.Offset;
        Assert.InRange(held, 150, 200);
        finger.Release();
        test.Seconds(.5f);
        Assert.True(list.Offset > held + 50, "A fling goes on.");
        test.Seconds(5);
        Assert.Equal(list.Length, Math.Max(list.Length, list.Offset));
        Assert.Equal(0, list.Velocity);

        list.NormalizedPosition = 1;
        Assert.Equal(0, list.Offset);
    }

    [Fact]
    public void Whatever_follows_a_list_may_fail_without_ending_the_program()
    {
        using var patient = new TestHost { ExpectsExceptions = true };
        var list = Place<ScrollView>("list", size: 400);
        new SceneObject("content", list.Object).Lay().Size = new(400, 1000);
        list.Moved += () => throw new InvalidOperationException();
        var hand = new Finger(patient.Host);
        hand.Press(0, 0);
        for (var y = 10; y < 100; y += 10) hand.Move(0, y);
        hand.Release();
        Assert.InRange(list.Offset, 50, 100);
    }

    [Theory]
    [InlineData(true, -2, 400)]
    [InlineData(true, -9, 600)]
    [InlineData(false, -2, 0)]
    public void The_wheel_moves_the_list_under_the_pointer(bool isEnabled, float notches, float offset)
    {
        var list = Place<ScrollView>("list", size: 400);
        new SceneObject("content", list.Object).Lay().Size = new(400, 1000);
        list.Enabled = isEnabled;
        finger.Move(0, 0);
        test.Host.Input.TurnWheel(0, notches);
        test.Seconds(1);
        Assert.Equal(offset, list.Offset, 1f);
    }
}
