using System.Globalization;

/// <summary>A figure that is looked at a few times a second.</summary>
public abstract class StatisticItem : TableItem
{
    const double updateInterval = .2, SlowFrame = .1;

    [Bind] protected readonly Label statisticText = null!;

    double timeleft = updateInterval;
    long lastPicture;
    DateTime lastTime;
    int frames;

    /// <summary>Pictures a second in the last interval.</summary>
    protected double SavedFps { get; private set; }

    protected abstract void OnInterval();

    protected override void OnEnabled() => (lastPicture, lastTime) = (Object.Host.Renderer.Pictures, Now);

    protected override void OnStart() => OnInterval();

    /// <summary>Counts pictures by the device's clock: the game's own steps are always of the same length.</summary>
    protected override void OnUpdate()
    {
        if (Object.Host.Renderer.Pictures == lastPicture) return;
        var duration = (Now - lastTime).TotalSeconds;
        (lastPicture, lastTime) = (Object.Host.Renderer.Pictures, Now);
        timeleft -= duration;
        frames++;
        if (timeleft <= 0)
        {
            SavedFps = frames / (updateInterval - timeleft);
            OnInterval();
            (frames, timeleft) = (0, updateInterval);
        }
        if (duration > SlowFrame) Log.Warning(duration.ToString(CultureInfo.InvariantCulture));
    }

    DateTime Now => Object.Host.Clock.UtcNow();
}
