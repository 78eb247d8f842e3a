namespace Tests;

public sealed class InputTests
{
    [Fact]
    public void Two_quick_taps_between_steps_are_seen_whole_and_in_their_places()
    {
        using var test = new TestHost();
        var input = test.Host.Input;
        input.MovePointer(10, 20);
        input.PressPointer();
        input.MovePointer(30, 20);
        input.ReleasePointer();
        input.PressPointer();
        input.ReleasePointer();

        var seen = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            test.Steps();
            seen.Add($"{(input.WasPressed ? "pressed" : input.WasReleased ? "released" : "-")} {input.Pointer.X}");
        }

        Assert.Equal(["pressed 10", "released 30", "pressed 30", "released 30", "- 30"], seen);
    }

    [Fact]
    public void A_key_goes_down_once_and_repeats_while_it_is_held()
    {
        using var test = new TestHost();
        var input = test.Host.Input;
        input.PressKey("Z");
        test.Steps();
        Assert.True(input.WentDown("z") && input.WasStruck("z"));
        input.PressKey("Z", isRepeat: true);
        test.Steps();
        Assert.True(!input.WentDown("Z") && input.WasStruck("Z"));
        test.Steps();
        Assert.False(input.WasStruck("Z"));
    }

    [Fact]
    public void Losing_the_window_ends_a_press_without_a_click()
    {
        using var test = new TestHost();
        test.Host.Input.PressPointer();
        test.Steps();
        test.Host.Focus(false);
        test.Steps();
        Assert.True(test.Host.Input is { WasReleased: true, WasLetGo: true, IsHeld: false });
    }
}
