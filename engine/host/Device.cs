using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The machine that the program runs on. A program with a window puts one of its own in place of this, which only notes what it is asked to do.
/// </summary>
public class Device : IDisposable
{
    /// <summary>The system is asked once, and then tells of changes.</summary>
    readonly Lazy<Task> asked;

    volatile bool isOnline;

    public Device() => asked = new(() => Task.Run(() =>
    {
        try
        {
            isOnline = NetworkInterface.GetIsNetworkAvailable();
            NetworkChange.NetworkAvailabilityChanged += OnNetworkChanged;
        }
        catch (NetworkInformationException)
        {
            // A program that is shut in may not even ask.
        }
    }));

    /// <summary>The system's name and version.</summary>
    public virtual string System => RuntimeInformation.OSDescription;

    public virtual string Model => $"Computer ({RuntimeInformation.OSArchitecture})";

    /// <summary>The graphics card's memory in megabytes; null where nothing tells it, or nothing is drawn with a card.</summary>
    public int? GraphicsMemory { get; set; }

    /// <summary>Whether there is a network at all; a server may still be out of reach.</summary>
    public virtual bool IsOnline
    {
        get
        {
            asked.Value.Wait();
            return isOnline;
        }
    }

    /// <summary>Asks for the network ahead, on another thread: the answer takes longer than a step may.</summary>
    public void FindNetwork() => _ = asked.Value;

    /// <summary>Shows an address of the web, or begins a mail, in the program that the player uses for it. False where there is none.</summary>
    public virtual bool Open(string address)
    {
        Log.Info($"{address} would open now.");
        return true;
    }

    /// <summary>Puts a text where the player can paste it from.</summary>
    public virtual void Copy(string text) => Log.Info($"{text.Length} letters would be copied now.");

    /// <summary>Ends the program after this step, in good order.</summary>
    public virtual void Quit() => Log.Info("The program would end now.");

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (!asked.IsValueCreated) return;
        asked.Value.Wait();
        NetworkChange.NetworkAvailabilityChanged -= OnNetworkChanged;
    }

    void OnNetworkChanged(object? sender, NetworkAvailabilityEventArgs change) => isOnline = change.IsAvailable;
}
