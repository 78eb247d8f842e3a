using Engine;

namespace Tests;

/// <summary>A host for one test. An exception that the game swallowed fails the test, unless it is expected.</summary>
public sealed class TestHost : IDisposable
{
    public Host Host { get; }
    public List<LogEntry> Log { get; } = [];
    public bool ExpectsExceptions { get; init; }

    public TestHost(int seed = 1)
    {
        Host = new(seed);
        Host.Logged += Log.Add;
    }

    public void Steps(int count = 1)
    {
        for (var i = 0; i < count; i++) Host.Step();
    }

    public void Seconds(float seconds) => Steps((int)MathF.Round(seconds * Clock.StepsPerSecond));

    /// <summary>Steps until the condition holds, at most so many seconds.</summary>
    public void Until(Func<bool> condition, float seconds = 10)
    {
        for (var left = seconds * Clock.StepsPerSecond; !condition(); left--)
        {
            Assert.True(left > 0, $"Nothing happened within {seconds} seconds.");
            Host.Step();
        }
    }

    /// <summary>Steps in real time until something outside the host has answered, which takes long on a busy machine.</summary>
    public void Wait(Func<bool> condition)
    {
        for (var patience = 6000; !condition(); patience--)
        {
            Assert.True(patience > 0, "Nothing came from outside.");
            Thread.Sleep(10);
            Host.Step();
        }
    }

    public void Dispose()
    {
        Host.Dispose();
        if (!ExpectsExceptions) Assert.DoesNotContain(Log, entry => entry.Kind == LogKind.Exception);
    }
}
