/// <summary>A bomb that comes with a continue.</summary>
public sealed class RewardView : Component
{
    [Bind] readonly SceneObject boosterObject = null!;
    [Bind] readonly Sprite boosterSprite = null!;
    [Bind] readonly Label boosterPlus = null!;

    /// <param name="bomb">Null takes no room.</param>
    public void Show(BombToAddData? bomb, bool hasPlus)
    {
        Object.IsOn = boosterObject.IsOn = bomb != null;
        boosterPlus.Object.IsOn = bomb != null && hasPlus;
        if (bomb != null && Host.One<SpritesPool>().GetElementSprite(bomb.bombType, Math.Max(0, bomb.color)) is { } picture)
            boosterSprite.Name = picture;
    }
}
