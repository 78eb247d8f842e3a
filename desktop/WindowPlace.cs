using System.Globalization;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Where the player left the window, in the system's units. While it fills the screen, this is where it goes back to.</summary>
readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool IsMaximised, bool IsFull)
{
    const string FileName = "window.txt";

    /// <summary>Null when there is none, or none that can be read: then the window opens as at first.</summary>
    public static WindowPlace? Read(string folder)
    {
        try
        {
            var words = File.ReadAllText(Path.Combine(folder, FileName)).Split(' ');
            var numbers = Array.ConvertAll(words[..4], static word => int.Parse(word, CultureInfo.InvariantCulture));
            return new(numbers[0], numbers[1], numbers[2], numbers[3], words.Contains(nameof(IsMaximised)), words.Contains(nameof(IsFull)));
        }
        catch (Exception exception) when (
            exception is IOException or UnauthorizedAccessException or FormatException or OverflowException or ArgumentException)
        {
            return null;
        }
    }

    /// <summary>Nothing is lost but a habit when it can't be written.</summary>
    public void Write(string folder)
    {
        var words = string.Create(CultureInfo.InvariantCulture,
            $"{X} {Y} {Width} {Height}{(IsMaximised ? " " + nameof(IsMaximised) : "")}{(IsFull ? " " + nameof(IsFull) : "")}");
        try
        {
            File.WriteAllText(Path.Combine(folder, FileName), words);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Info($"The window's place can't be kept: {exception.Message}");
        }
    }

    /// <summary>The same, but whole on a screen that is there today.</summary>
    public unsafe WindowPlace OnScreen()
    {
        var here = new SDL_Rect { x = X, y = Y, w = Width, h = Height };
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&here), &free)) return this;
        var (width, height) = (Math.Min(Width, free.w), Math.Min(Height, free.h));
        return this with
        {
            X = Math.Clamp(X, free.x, free.x + free.w - width),
            Y = Math.Clamp(Y, free.y, free.y + free.h - height),
            Width = width,
            Height = height,
        };
    }
}
