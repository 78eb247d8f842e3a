using System.Numerics;

namespace Engine;

/// <summary>
/// What the player does with the one pointer and with the keys. The window tells it at any moment; the game sees it in the next step.
/// A quick tap is never lost: press and release always come in two different steps.
/// </summary>
public sealed class Input
{
    enum Kind : byte { Move, Press, Release, LetGo, Wheel, KeyDown, KeyRepeat, KeyUp, Text }

    readonly record struct Happening(Kind Kind, Vector2 Value = default, string Text = "");

    readonly Queue<Happening> waiting = [];
    readonly HashSet<string> held = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<string> struck = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<string> down = new(StringComparer.OrdinalIgnoreCase);

    internal Input() { }

    /// <summary>The pointer's place in pixels from the window's upper left corner.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>The pointer moved, or its button changed, in this step.</summary>
    public bool IsPointerBusy { get; private set; }

    /// <summary>The button went down in this step.</summary>
    public bool WasPressed { get; private set; }

    public bool IsHeld { get; private set; }

    /// <summary>The button came up in this step, or the window lost the pointer.</summary>
    public bool WasReleased { get; private set; }

    /// <summary>The release was not the player's: no click comes of it.</summary>
    public bool WasLetGo { get; private set; }

    /// <summary>How far the wheel was turned in this step, in notches; upward and to the right are positive.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>What was typed in this step.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Set by a text entry while the player writes in it: only then does the window hear of typed text.</summary>
    public bool IsWriting { get; set; }

    /// <summary>Whether the key went down in this step. Keys go by what is printed on them, such as "Escape", "Z" or "F12".</summary>
    public bool WentDown(string key) => down.Contains(key);

    /// <summary>Like <see cref="WentDown"/>, and again whenever a held key repeats.</summary>
    public bool WasStruck(string key) => struck.Contains(key);

    public void MovePointer(float x, float y) => waiting.Enqueue(new(Kind.Move, new(x, y)));

    public void PressPointer() => waiting.Enqueue(new(Kind.Press));

    public void ReleasePointer() => waiting.Enqueue(new(Kind.Release));

    public void TurnWheel(float x, float y) => waiting.Enqueue(new(Kind.Wheel, new(x, y)));

    public void PressKey(string key, bool isRepeat = false) => waiting.Enqueue(new(isRepeat ? Kind.KeyRepeat : Kind.KeyDown, default, key));

    public void ReleaseKey(string key) => waiting.Enqueue(new(Kind.KeyUp, default, key));

    public void Type(string text) => waiting.Enqueue(new(Kind.Text, default, text));

    /// <summary>Ends every press without its effect, as when the window loses the player's attention.</summary>
    public void LetGo() => waiting.Enqueue(new(Kind.LetGo));

    internal void Step()
    {
        IsPointerBusy = WasPressed = WasReleased = WasLetGo = false;
        Wheel = default;
        Typed = "";
        down.Clear();
        struck.Clear();
        while (waiting.TryPeek(out var next))
        {
            // What follows a press or a release belongs to the next step, so that the game sees where it happened.
            if (next.Kind <= Kind.LetGo && (WasPressed || WasReleased)) return;
            Take(waiting.Dequeue());
        }
    }

    void Take(Happening next)
    {
        switch (next.Kind)
        {
            case Kind.Move:
                (Pointer, IsPointerBusy) = (next.Value, true);
                break;
            case Kind.Press when !IsHeld:
                IsHeld = WasPressed = IsPointerBusy = true;
                break;
            case Kind.Release or Kind.LetGo:
                if (next.Kind == Kind.LetGo) held.Clear();
                if (!IsHeld) break;
                IsHeld = false;
                WasReleased = IsPointerBusy = true;
                WasLetGo = next.Kind == Kind.LetGo;
                break;
            case Kind.Wheel:
                Wheel += next.Value;
                break;
            case Kind.KeyDown or Kind.KeyRepeat:
                struck.Add(next.Text);
                if (held.Add(next.Text)) down.Add(next.Text);
                break;
            case Kind.KeyUp:
                held.Remove(next.Text);
                break;
            case Kind.Text:
                Typed += next.Text;
                break;
        }
    }
}
