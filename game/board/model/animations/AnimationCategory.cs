namespace Loc.Models.Types;

/// <summary>The folders of the skeletal animations.</summary>
public enum AnimationCategory
{
    Elements = 0,
    GyperReactions = 1,
    Field = 2,
    Boosters = 3,
    UI = 4,
    Character = 5,
}
