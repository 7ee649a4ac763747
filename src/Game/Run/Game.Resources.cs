namespace Emberway;

/// <summary>Resources by path, for everything in the game.</summary>
public sealed partial class Game
{
    static readonly Queue<AsyncResRequest> asyncResRequests = [];

    public static T? LoadRes<T>(string path) where T : class => Resources.Load<T>(path);

    public static T[] LoadResAll<T>(string path) where T : class => [.. Resources.LoadAll<T>(path)];

    /// <summary>Loads it on one of the next steps: what is large then doesn't come all at once.</summary>
    public static AsyncResRequest LoadResAsync<T>(string path, Action<T?>? onLoaded = null) where T : class
    {
        var request = new AsyncResRequest(() => Resources.Load<T>(path), asset => onLoaded?.Invoke(asset as T));
        asyncResRequests.Enqueue(request);
        return request;
    }

    static void LoadNextRes()
    {
        if (!asyncResRequests.TryDequeue(out var request))
            return;
        request.Load();
        request.onLoaded?.Invoke(request.value);
    }

    /// <summary>Fills the template's pool, so that the first fight doesn't have to.</summary>
    public static void Preload<T>(T? template, int count) where T : Component
    {
        if (template is not null)
            ObjectPooling.SpawnFill(template, Vector3.Zero, 0, count);
    }

    public static void UnloadRes(object? resource)
    {
        if (resource is not null)
            Resources.Unload(resource);
    }

    public static void DestroyIt(SceneThing? thing)
    {
        if (!thing.Exists())
            return;
        if (thing is SceneObject item)
            item.Destroy();
        else if (thing is Component component)
            component.Object.Remove(component);
    }

    /// <summary>For moments in which nobody would notice.</summary>
    public static void MemoryCleanup() => GC.Collect();
}
