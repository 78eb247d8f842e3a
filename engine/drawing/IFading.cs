namespace Engine;

/// <summary>Something that can be seen through: 1 is solid, 0 invisible.</summary>
public interface IFading : IMortal
{
    float Alpha { get; set; }
}
