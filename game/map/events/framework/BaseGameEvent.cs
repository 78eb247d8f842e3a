/// <summary>A running event: what the server says about it, and how far the player has come.</summary>
public abstract class BaseGameEvent<TC, TP> where TC : BaseEventConfig where TP : EventBaseProgress
{
    public TC? Config { get; private set; }
    public TP? Progress { get; private set; }

    /// <summary>The event has both. Until then nothing of it is shown, and nothing may be asked of it.</summary>
    public bool IsValid => Config != null && Progress != null;

    public void Initialize(TC? config, TP? progress) => (Config, Progress) = (config, progress);

    public void UpdateConfig(TC? config)
    {
        Config = config;
        OnConfigChanged();
    }

    public void UpdateProgress(TP? progress) => Progress = progress;

    protected abstract void OnConfigChanged();
}
