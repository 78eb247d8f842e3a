using System.Globalization;

/// <summary>F12 keeps what the window shows as a picture among the game's files.</summary>
public sealed class ScreenShotHelper : Component
{
    const string Key = "F12", Folder = "Snapshots";

    protected override void OnLateUpdate()
    {
        if (Object.Host.Input.WentDown(Key)) Run(TakeScreenShot());
    }

    IEnumerator<Wait> TakeScreenShot()
    {
        yield return Wait.EndOfStep;
        var window = Object.Host.Screen.Window;
        var (width, height) = ((int)window.X, (int)window.Y);
        var path = $"{Folder}/{FileName(width, height)}";
        Host.One<GameFiles>().Write(path, Object.Host.Renderer.Picture(width, height));
        Log.Info($"The picture is kept as {path}.");
    }

    static string FileName(int width, int height) =>
        string.Create(CultureInfo.InvariantCulture, $"screen_{width}x{height}_{TimeUtils.Now:yyyy-MM-dd_HH-mm-ss}.png");
}
