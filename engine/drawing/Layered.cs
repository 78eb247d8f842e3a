namespace Engine;

/// <summary>
/// Something with a place in the one order over everything visible: first its layer, then its order; on a tie canvases lie over
/// single things, and what stands later in the tree over what stands earlier.
/// </summary>
public abstract class Layered : Component
{
    public string Layer
    {
        get;
        set => (field, HasOwnPlace) = (value, true);
    } = Layers.Default;

    public int Order
    {
        get;
        set => (field, HasOwnPlace) = (value, true);
    }

    /// <summary>
    /// Inside a canvas things are drawn in the tree's order. One that is given a layer or an order leaves it and has its own place;
    /// setting this to false puts it back.
    /// </summary>
    public bool HasOwnPlace { get; set; }
}
