namespace Emberway;

/// <summary>A component with a single instance that is accessible by its type.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    /// <summary>Check <see cref="InstanceExists"/> first where the instance may not exist yet.</summary>
    public static T instance = null!;

    public static bool InstanceExists => instance.Exists();

    /// <summary>Uses an instance in the scene, or creates one.</summary>
    public static void CreateInstance()
    {
        if (!InstanceExists)
            instance = Scene.FindComponent<T>() ?? new SceneObject(typeof(T).Name).Add<T>();
    }

    protected override void OnDestroy() => instance = null!;
}
