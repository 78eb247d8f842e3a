namespace Loc.Commands.Explosions;

/// <summary>A command that takes all pieces of one colour.</summary>
public interface INeedColor
{
    int Color { get; set; }
}
