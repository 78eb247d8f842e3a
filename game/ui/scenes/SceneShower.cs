namespace Core.UI;

/// <summary>Pictures that fall from the top, over the whole width of the window.</summary>
sealed class SceneShower : SceneActor
{
    const float Fall = 430, Above = 60, Drift = 60, DriftSeconds = 2.4f, Life = 5, Spin = 90;

    /// <summary>Steps of this share of the width never come close to one another.</summary>
    const float Golden = .618f;

    readonly List<Sprite> pieces = [];
    readonly float width;

    public SceneShower(ScenePart part, SceneObject stage) : base(part, stage, null)
    {
        width = MathF.Max(SceneStage.Room.X, stage.Host.Screen.Whole.X);
        for (var i = 0; i < part.Count * width / SceneStage.Room.X; i++)
            pieces.Add(new SceneObject(part.Name, Object).Add(new Sprite { Name = part.Looks[0].Name, Size = new(part.Size) }));
    }

    public override void Show(float seconds)
    {
        var start = Part.Looks[0].At;
        foreach (var (i, piece) in pieces.Index())
        {
            var age = seconds - start - (Part.Until - start) * i / pieces.Count;
            piece.Alpha = age is >= 0 and < Life ? 1 : 0;
            var x = width * (Golden * i % 1 - .5f) + Drift * MathF.Sin(MathF.Tau * (age / DriftSeconds + .3f * i));
            var thing = piece.Object;
            thing.Position = new(x, SceneStage.Room.Y / 2 + Above - Fall * age);
            thing.Rotation = -(70 * i + Spin * age * (i % 2 == 0 ? 1 : -1));
            thing.Scale = new(.7f + .15f * (i % 4));
        }
    }
}
