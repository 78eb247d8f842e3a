/*
 * Waits until the given routine has ended, then destroys the scene object that carries it.
 */
namespace Core;

sealed class CoroutinerInstance : Component
{
    public Routine RunAndLeave(IEnumerator<Wait> routine) => Run(Whole(routine));

    IEnumerator<Wait> Whole(IEnumerator<Wait> routine)
    {
        yield return Wait.For(routine);
        Object.Destroy();
    }
}
