/*
 * Bits of a component's life: TurnOff clears On, the others stay set.
 */
namespace Engine;

[Flags]
enum ComponentState : byte
{
    Created = 1,
    On = 2,
    Started = 4,
    Destroyed = 8,
}
