namespace Engine;

/// <summary>Something that is made at its first use, or ahead of it on another thread.</summary>
/// <param name="fail">Runs on the host's thread and makes what stands in for it when making it has failed.</param>
sealed class Deferred<T>(Func<T> make, Func<Exception, T> fail) where T : class
{
    Task<T>? coming;
    T? value;

    public T Value => value ??= Finish();

    public void Prepare()
    {
        if (value == null) coming ??= Task.Run(make);
    }

    T Finish()
    {
        try
        {
            return coming == null ? make() : coming.GetAwaiter().GetResult();
        }
        catch (Exception exception)
        {
            return fail(exception);
        }
    }
}
