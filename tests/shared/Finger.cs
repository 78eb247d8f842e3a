using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Uses the pointer like a player, in places of the world.</summary>
sealed class Finger(Host host)
{
    public void Move(float x, float y)
    {
        var pixel = host.Screen.ToWindow(new Vector2(x, y));
        host.Input.MovePointer(pixel.X, pixel.Y);
        host.Step();
    }

    public void Press(float x, float y)
    {
        Move(x, y);
        host.Input.PressPointer();
        host.Step();
    }

    public void Release()
    {
        host.Input.ReleasePointer();
        host.Step();
    }

    public void Tap(float x = 0, float y = 0)
    {
        Press(x, y);
        Release();
    }
}
