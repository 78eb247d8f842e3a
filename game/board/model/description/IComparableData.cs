namespace Loc.Models.Config;

public interface IComparableData
{
    bool IsEqualTo(object? other);
}
