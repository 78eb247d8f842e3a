/// <summary>Something on an actions page; by itself it separates what stands before it from what follows.</summary>
public class DebugToolViewBase
{
    /// <summary>The number of the page.</summary>
    public int TabNum { get; set; }
}
