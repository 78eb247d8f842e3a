namespace Core;

/// <summary>Runs each routine on a scene object of its own, which lives exactly as long as the routine.</summary>
public static class Coroutiner
{
    public static Routine StartCoroutine(IEnumerator<Wait> routine) =>
        new SceneObject("Coroutiner").Add<CoroutinerInstance>().RunAndLeave(routine);
}
