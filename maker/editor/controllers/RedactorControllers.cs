namespace Redactor;

public sealed class RedactorControllers
{
    public ToolsController Tools { get; } = new();
    public SpritesController Sprites { get; } = new();
    public RestrictionsController Restrictions { get; } = new();
    public DBLevelsController Levels { get; } = new();
}
