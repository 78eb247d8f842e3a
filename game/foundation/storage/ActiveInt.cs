namespace Core;

/// <summary>A number that tells its subscribers when it changes, and is there again at the next start.</summary>
public sealed class ActiveInt(int defaultValue, string key) : ActiveData<int>(Host.One<Settings>().GetInt(key, defaultValue))
{
    readonly Settings settings = Host.One<Settings>();

    public override int Value
    {
        get => base.Value;
        set
        {
            if (Value != value) settings.Set(key, value);
            base.Value = value;
        }
    }
}
