/// <summary>Something of a gift, as the player sees it before it flies home.</summary>
/// <param name="Place">The picture with its number, which leaves with it.</param>
public sealed record Present(ItemType Type, int Count, SceneObject Picture, SceneObject Place)
{
    public void Leave() => Place.GetOrAdd<Group>().Alpha = 0;
}
