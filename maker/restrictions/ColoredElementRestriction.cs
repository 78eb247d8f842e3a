namespace Redactor.Restrictions;

/// <summary>No sweet of the colour follows, which may be what the goals are about.</summary>
public sealed class ColoredElementRestriction() : SimpleRestriction("Existing some element with no presented color")
{
    protected override bool Check() => On(Layer.Match).All(data => !data.HasColor() || data.IsRandomColor || LevelData.Colors.HasColor(data.Color)
        || LevelData.Goals.Tasks.Exists(task => task.Element == ElementType.Simple && task.Color == data.Color));
}
