/// <summary>Something that the console can do.</summary>
public abstract class DebugActionDataBase : DebugToolViewBase
{
    /// <summary>The key that does it as well; empty for none.</summary>
    public string Key { get; set; } = "";

    /// <summary>May differ each time it is read.</summary>
    public virtual string Title => "";

    public virtual void Execute() { }

    /// <summary>Goes back to the first state without doing anything.</summary>
    public virtual void Reset() { }
}
