namespace Emberway;

/// <summary>Resources by path, for everything in the game.</summary>
public sealed partial class Game
{
    public static T? LoadRes<T>(string path) where T : class => Resources.Load<T>(path);

    public static T[] LoadResAll<T>(string path) where T : class => [.. Resources.LoadAll<T>(path)];

    public static void DestroyIt(SceneThing? thing)
    {
        if (!thing.Exists())
            return;
        if (thing is SceneObject item)
            item.Destroy();
        else if (thing is Component component)
            component.Object.Remove(component);
    }
}
