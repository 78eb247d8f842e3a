using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>Opens pages in the player's browser, and letters in the mail program.</summary>
public static class Links
{
    /// <summary>False when the address is of another kind, or the system has no program for it. Programs on this machine can't be started this way.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var link)) return false;
        var isPage = link.Scheme is "https" or "http" or "mailto" || (link.IsFile && Path.GetExtension(link.LocalPath) == ".html");
        if (!isPage) return false;
        try
        {
            Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Win32Exception exception)
        {
            Log.Warning($"{address} can't be opened: {exception.Message}");
            return false;
        }
    }
}
