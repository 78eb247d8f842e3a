namespace Redactor.Restrictions;

public sealed class ColoredElementRestriction() : SimpleRestriction("Existing some element with no presented color")
{
    protected override bool Check() =>
        On(Layer.Match).All(data => !data.HasColor() || data.IsRandomColor || LevelData.Colors.HasColor(data.Color));
}
