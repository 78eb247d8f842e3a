namespace Redactor.Restrictions;

/// <summary>A rule with one question and one complaint.</summary>
public abstract class SimpleRestriction(string error) : BaseRestriction
{
    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        if (!Check()) errors.Add(error);
        return errors;
    }

    protected abstract bool Check();
}
