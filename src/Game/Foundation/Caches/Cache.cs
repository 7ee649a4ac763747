namespace Emberway;

/// <summary>Assets by path, each loaded once and shared.</summary>
public static class Cache
{
    public static T? Get<T>(string path)
        where T : class => Game.LoadRes<T>(path);
}
