using System.Xml.Linq;

namespace Tests.Shell;

/// <summary>One run of the whole game without a window, in a folder that the next run finds again.</summary>
sealed class GameRun : IDisposable
{
    public TestHost Test { get; }

    /// <param name="prepare">Puts something of the test's own in its place before the game starts.</param>
    public GameRun(string? folder = null, XElement? settings = null, bool expectsExceptions = false, Action<Host>? prepare = null)
    {
        Test = new() { ExpectsExceptions = expectsExceptions };
        Test.Host.Provide<Disk>(new PromptDisk());
        if (settings != null) Test.Host.Provide(new BuildConfig(settings));
        prepare?.Invoke(Test.Host);
        Main.Start(folder);
    }

    /// <summary>Steps until the server, which is in this process, has answered everything.</summary>
    public void Settle() => Test.Steps(20);

    public void AcceptPrivacyPolicy()
    {
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        Settle();
    }

    public void Dispose() => Test.Dispose();
}
