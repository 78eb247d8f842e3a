namespace Loc.Core.SpawnWorks;

/// <summary>Keeps plain objects that are not needed now, and hands out the latest one first.</summary>
public sealed class ObjectPool<T>(Func<T> constructor)
{
    readonly Stack<T> objects = [];
    int getCount, putCount;

    public ObjectPool(Func<T> constructor, int instanceCount) : this(constructor) => PrecacheObjects(instanceCount);

    /// <summary>Runs on every object that is handed out.</summary>
    public Action<T>? initAction { get; set; }

    /// <summary>Runs on every object that is put back.</summary>
    public Action<T>? resetAction { get; set; }

    public int objectsCount => objects.Count;

    public T GetObject()
    {
        if (!objects.TryPop(out var thing)) thing = constructor();
        initAction?.Invoke(thing);
        getCount++;
        return thing;
    }

    public void PutObject(T obj)
    {
        putCount++;
        objects.Push(obj);
        resetAction?.Invoke(obj);
    }

    public void PrecacheObjects(int countToPut)
    {
        objects.EnsureCapacity(objectsCount + countToPut);
        for (; countToPut > 0; countToPut--) PutObject(constructor());
    }

    public string GetStats() => $"size: {objectsCount}, get: {getCount}, put: {putCount}";
}
