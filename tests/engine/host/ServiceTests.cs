using Engine;

namespace Tests;

public sealed class ServiceTests
{
    sealed class SlowService
    {
        public SlowService() => Thread.Sleep(20);
    }

    [Fact]
    public void Two_threads_that_need_the_same_at_once_get_the_same()
    {
        using var test = new TestHost();
        var found = new SlowService[4];
        var threads = found.Select((_, i) => new Thread(() =>
        {
            test.Host.Enter();
            found[i] = Host.One<SlowService>();
        })).ToList();
        threads.ForEach(static thread => thread.Start());
        threads.ForEach(static thread => thread.Join());
        Assert.Single(found.Distinct());
    }
}
