namespace Tests.Board;

/// <summary>A level with a queue and a bus, and nothing on its board.</summary>
public sealed class BareLevel : IDisposable
{
    public TestHost Test { get; }
    public Location Level { get; }

    public BareLevel(bool expectsExceptions = false, int sizeX = 8, int sizeY = 8)
    {
        Test = new() { ExpectsExceptions = expectsExceptions };
        Level = new();
        var container = (Level.View.ElementsPool = new("Level")).Container;
        Level.EventBus = container.Add<EventBus>();
        Level.Queue = container.Add<StepQueue>();
        Level.Grid = new(sizeX, sizeY);
        Level.Flow.Random = Level.EventBus.AddHandler<RandomController>();
        Level.Model.Score = Level.EventBus.AddHandler<Score>();
    }

    public void Dispose() => Test.Dispose();
}
