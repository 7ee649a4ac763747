namespace Emberway;

/// <summary>A component of which the game keeps one, shared by its type.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    /// <summary>Ask <see cref="InstanceExists"/> where it may not have been made yet.</summary>
    public static T instance = null!;

    public static bool InstanceExists => instance.Exists();

    /// <summary>Takes one that already stands in the scene, or makes it.</summary>
    public static void CreateInstance()
    {
        if (!InstanceExists)
            instance = Scene.FindComponent<T>() ?? new SceneObject(typeof(T).Name).Add<T>();
    }

    protected override void OnDestroy() => instance = null!;
}
