using Loc.Commands;

/// <summary>A bomb that comes with a continue.</summary>
public sealed class RewardView : Component
{
    [Bind] readonly SceneObject boosterObject = null!;
    [Bind] readonly Sprite boosterSprite = null!;
    [Bind] readonly Label boosterPlus = null!;

    /// <param name="bomb">Null leaves the place empty.</param>
    public void Show(BombToAddData? bomb, bool isFirst)
    {
        boosterObject.IsOn = bomb != null;
        boosterPlus.Object.IsOn = bomb != null && !isFirst;
        if (bomb != null && Host.One<SpritesPool>().GetElementSprite(bomb.bombType, Math.Max(0, bomb.color)) is { } picture)
            boosterSprite.Name = picture;
    }
}
