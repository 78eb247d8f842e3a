using Engine;

namespace Tests;

public sealed class PaceTests
{
    const double Seconds = 60;

    /// <summary>Each display shows a picture at every one of its beats at the earliest; drawing takes some time as well.</summary>
    [Theory]
    [InlineData(60, .002, 60)]
    [InlineData(59.94, .002, 59.94)]
    [InlineData(60.3, .002, 60.3)]
    [InlineData(144, .002, 60)]
    [InlineData(30, .002, 60)]
    [InlineData(1000, .025, 60)]
    [InlineData(1000, .2, 25)]
    public void Steps_keep_their_pace_on_every_display(double beats, double drawing, double stepsPerSecond)
    {
        var (now, steps, pace) = (0.0, 0, new Pace(0));
        while (now < Seconds)
        {
            now += pace.Wait(now);
            steps += pace.Due(now);
            now = Math.Ceiling((now + drawing) * beats - 1e-9) / beats;
        }
        Assert.InRange(steps / Seconds, stepsPerSecond * .995, stepsPerSecond * 1.005);
    }

    [Fact]
    public void A_display_nearly_in_time_gets_exactly_one_step_a_picture()
    {
        var (now, pace) = (0.0, new Pace(0));
        for (var i = 0; i < 10_000; i++)
        {
            Assert.Equal(0, pace.Wait(now));
            Assert.Equal(1, pace.Due(now));
            now += 1 / 59.94;
        }
    }

    [Fact]
    public void Time_in_the_background_is_not_made_up_for()
    {
        var pace = new Pace(0);
        pace.Due(0);
        pace.Restart(100);
        Assert.Equal((0, 1), (pace.Wait(100), pace.Due(100)));
    }
}
