using SkiaSharp;

namespace FilmTool;

/// <summary>The whole game, and a hand that does what it is told, one order after another.</summary>
abstract class Play : IDisposable
{
    protected const int Patience = 60 * Clock.StepsPerSecond;

    protected Play(Camera camera)
    {
        Camera = camera;
        Host.Logged += static entry =>
        {
            if (entry.Kind != LogKind.Info) Console.Error.WriteLine($"{entry.Kind}: {entry.Text}\n{entry.Stack}");
        };
        Main.Start();
    }

    protected Host Host { get; } = new(seed: 1);
    protected Camera Camera { get; }

    public virtual void Do(string[] words)
    {
        switch (words[0])
        {
            case "wait": Wait((int)(Number(words[1]) * Clock.StepsPerSecond)); break;
            case "press" when words.Length > 2: Press(new(Number(words[1]), Number(words[2]))); break;
            case "press": Press(Find(words[1])); break;
            case "window": Camera.Resize((int)Number(words[1]), (int)Number(words[2])); break;
            case "film": Camera.Roll((int)Number(words[1]), words.Length > 2 ? Frame(words) : null); break;
            default: throw new FormatException("There is no such order.");
        }
    }

    public void Dispose() => Host.Dispose();

    protected static float Number(string word) => float.Parse(word);

    /// <summary>The part of the window that is filmed.</summary>
    protected virtual SKRect? Frame(string[] words) => throw new FormatException("There are no cells.");

    protected void Until(Func<bool> isSo)
    {
        for (var left = Patience; left > 0 && !isSo(); left--) Camera.Step();
    }

    protected void Wait(int steps)
    {
        for (; steps > 0; steps--) Camera.Step();
    }

    Vector2 Find(string name)
    {
        Button? button = null;
        Until(() =>
            (button = UIManager.GetCurrentTopView()?.Object.AllBelow<Button>().Find(found => found.Object.Name == name)) is { IsUsable: true });
        return Host.Screen.ToWindow((button ?? throw new ArgumentException("There is no such button.")).Object.Lay().WorldMiddle);
    }

    void Press(Vector2 pixel)
    {
        Host.Input.MovePointer(pixel.X, pixel.Y);
        Camera.Step();
        Until(() => Host.Pointer.IsAimed);
        Host.Input.PressPointer();
        Camera.Step();
        Host.Input.ReleasePointer();
        Camera.Step();
    }
}
