namespace Loc.View.Animations;

/// <summary>Makes the effects of the board from the names by which the rules ask for them.</summary>
static class EffectTemplates
{
    const string PrimitivesRoot = "Primitives/";

    public static Action<SceneObject>? Find(string path)
    {
        if (!path.StartsWith(Effector.EffectsRoot, StringComparison.OrdinalIgnoreCase)) return null;
        var name = path[Effector.EffectsRoot.Length..];
        if (name.StartsWith(PrimitivesRoot)) return thing => thing.Add(MakeMover(Enum.Parse<ElementType>(name[PrimitivesRoot.Length..])));
        return name switch
        {
            "Explosions/ElementsBasketBlocker/ElementsBasketBlocker_Explosion" => thing =>
            {
                thing.Add(MakeAnimation(path));
                thing.Add(new Sprite { Name = "blockers/basket-open", Order = SortingHelper.GetSortingOrder(Layer.Blocker, 2) });
            },
            "Explosions/FlashExplosion" => static thing => thing.Add<Flash>(),
            "Explosions/ColorExplosion" => static thing => thing.Add<PointExplossion>(),
            "UI/MoveSpark" => static thing => thing.Add<MoveSpark>(),
            "UI/ScoreTxtAnim" => static thing => thing.Add<ScoreTextAnimation>(),
            _ => thing => thing.Add(MakeAnimation(path)),
        };
    }

    static ConfiguredDragonBonesAnimation MakeAnimation(string path)
    {
        var clip = EffectTable.Find(path);
        // Names count colours from 1; of hit points nothing but the first picture is asked for.
        var color = char.IsDigit(path[^1]) ? path[^1] - '1' : 0;
        return path.StartsWith(Effector.SpawnRoot)
            ? new SpawnAnimation { Clip = clip, Color = color }
            : new ConfiguredDragonBonesAnimation { Clip = clip, Color = color };
    }

    static BaseAnimationMover MakeMover(ElementType type) => type switch
    {
        ElementType.FlyBomb or ElementType.FlyPlusArea or ElementType.FlyPlusLine => new FlyBombMover { type = type },
        ElementType.WakeUpBlocker => new WakeUpBlockerMover { type = type },
        ElementType.ColorBoosterParticle => new ColorBoosterParticleMover { type = type },
        _ => new BaseAnimationMover { type = type },
    };
}
