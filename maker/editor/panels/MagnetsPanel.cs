namespace Redactor;

/// <summary>Chooses where sweets fall to. Exactly one magnet is on.</summary>
public sealed class MagnetsPanel : Component
{
    LevelConfigData? level;

    /// <summary>In the order of the directions.</summary>
    [Bind] readonly Toggle[] magnets = null!;

    public void Initialize(LevelConfigData data)
    {
        level = data;
        level.GravityChangedEvent += UpdateView;
        UpdateView();
        for (var i = 0; i < magnets.Length; i++)
        {
            var direction = (GravityDirection)i;
            magnets[i].Changed += isOn =>
            {
                if (isOn) level.SetDefaultGravityDirection(direction);
                else UpdateView();
            };
        }
    }

    protected override void OnDestroyed()
    {
        if (level != null) level.GravityChangedEvent -= UpdateView;
    }

    void UpdateView()
    {
        for (var i = 0; i < magnets.Length; i++) magnets[i].IsOn = (int)level!.GravityDirection == i;
    }
}
