using System.Xml.Linq;
using Tests.Shell;

namespace Tests;

/// <summary>A run of a build for the makers of the game.</summary>
sealed class MakerRun : IDisposable
{
    readonly GameRun run;

    public TestHost Test => run.Test;

    public MakerRun(string build = "cheats='true' developer='true'", bool expectsExceptions = false, bool opensEditor = false, string settings = "")
    {
        run = new(settings: XElement.Parse($"<settings><build {build}/>{settings}</settings>"), expectsExceptions: expectsExceptions);
        run.AcceptPrivacyPolicy();
        MakerTools.Start(opensEditor);
        run.Settle();
    }

    public void Strike(string key)
    {
        Test.Host.Input.PressKey(key);
        Test.Host.Input.ReleaseKey(key);
        Test.Steps(2);
    }

    /// <summary>Clicks into the middle of the thing.</summary>
    public void Click(SceneObject thing)
    {
        var middle = thing.Lay().WorldMiddle;
        new Finger(Test.Host).Tap(middle.X, middle.Y);
    }

    public void Dispose() => run.Dispose();
}
