using Engine;

namespace Tests;

public class LogTests
{
    [Fact]
    public void A_listener_that_fails_harms_nobody_and_hears_no_more()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        var heard = 0;
        test.Host.Logged += _ =>
        {
            heard++;
            throw new IOException("The terminal is closed.");
        };
        var lines = new List<string>();
        test.Host.Logged += entry => lines.Add(entry.Text);
        Log.Info("one");
        Log.Info("two");
        Assert.Equal(1, heard);
        Assert.Equal(["IOException: The terminal is closed.", "one", "two"], lines);
    }
}
