namespace Loc.Core.Matching;

public enum FigureType
{
    Line3 = 0,
    Line4 = 1,
    Line5 = 2,
    Square = 3,
    Cross = 4,
    L5 = 5,
    T5 = 6,
}
