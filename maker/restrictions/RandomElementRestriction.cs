namespace Redactor.Restrictions;

/// <summary>A random element must be able to become something.</summary>
public sealed class RandomElementRestriction() : SimpleRestriction("Existing random element with \"zero\" probability")
{
    protected override bool Check() =>
        On(Layer.Match).All(static data => data.Element != ElementType.Random || data.Probabilities.Values.Sum() > 0);
}
