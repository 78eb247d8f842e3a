namespace Core;

/// <summary>A component that exists once in a game. The first access finds it in the scene, or makes it.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    sealed class Slot
    {
        public T? Instance;
    }

    public static T Instance
    {
        get
        {
            var slot = Host.One<Slot>();
            if (slot.Instance is { } known) return known;
            var instance = slot.Instance = Host.Current.Scene.Find<T>() ?? Make(slot);
            instance.Init();
            return instance;
        }
    }

    /// <summary>Called once on the instance, right after it was found or made.</summary>
    protected virtual void Init() { }

    protected override void OnDestroyed() => Host.One<Slot>().Instance = null;

    /// <summary>The slot is filled before the creation hook, so that the hook can use the singleton.</summary>
    static T Make(Slot slot)
    {
        var name = typeof(T).FullName;
        Log.Info($"No instance of {name}, a temporary one is created.");
        slot.Instance = new T();
        return new SceneObject("_" + name).Add(slot.Instance);
    }
}
