using System.Diagnostics.CodeAnalysis;

namespace Emberway.Engine;

/// <summary>
/// All assets, by type and by path without an extension. Each path and type has one instance. Several folders form one tree; the first folder that
/// contains a file is used. Missing assets return null.
/// </summary>
public static class Resources
{
    static readonly List<string> roots = [];
    static readonly Dictionary<Type, Func<string, object?>> loaders = [];
    static readonly Dictionary<(Type, string), object> loaded = [];
    static readonly Dictionary<object, string> paths = new(ReferenceEqualityComparer.Instance);

    /// <summary>Raised when an asset is loaded for the first time.</summary>
    public static event Action<object>? AssetLoaded;

    public static IReadOnlyList<string> Roots => roots;

    public static void AddRoot(string folder) => roots.Add(Path.GetFullPath(folder));

    public static void Register<T>(Func<string, T?> load)
        where T : class => loaders[typeof(T)] = load;

    public static void Register(Type type, Func<string, object?> load) => loaders[type] = load;

    public static bool CanLoad(Type type) => loaders.ContainsKey(type) || type == typeof(SceneObject) || type.IsSubclassOf(typeof(Component));

    public static T? Load<T>(string path)
        where T : class => (T?)Load(typeof(T), path);

    public static object? Load(Type type, string path)
    {
        if (string.IsNullOrEmpty(path))
            return null;
        if (type.IsSubclassOf(typeof(Component)))
            return Load<SceneObject>(path)?.Components.FirstOrDefault(type.IsInstanceOfType);
        if (loaded.TryGetValue((type, path), out var asset))
            return asset;
        asset = type == typeof(SceneObject) ? LoadTemplate(path) : loaders.GetValueOrDefault(type)?.Invoke(path);
        if (asset is null)
            return null;
        loaded[(type, path)] = asset;
        paths.TryAdd(asset, path);
        AssetLoaded?.Invoke(asset);
        return asset;
    }

    static SceneObject? LoadTemplate(string path) => ReadText(path + ".xml") is { } xml ? Template.Parse(path + ".xml", xml).Prototype : null;

    /// <summary>All assets of a type directly in a folder, sorted by name.</summary>
    public static List<T> LoadAll<T>(string folder)
        where T : class
    {
        var found = new List<T>();
        foreach (var name in Names(folder))
        {
            if (Load<T>($"{folder}/{name}") is { } asset)
                found.Add(asset);
        }
        return found;
    }

    /// <summary>The names, without extensions, of all files directly in a folder of any root; in ordinal order, without duplicates.</summary>
    public static IEnumerable<string> Names(string folder) =>
        roots
            .Select(root => Path.Combine(root, folder))
            .Where(Directory.Exists)
            .SelectMany(Directory.EnumerateFiles)
            .Select(file => Path.GetFileName(file).Split('.')[0])
            .Distinct()
            .Order(StringComparer.Ordinal);

    /// <summary>The path from which an asset was loaded; null for assets that were created at run time.</summary>
    public static string? PathOf(object asset) => (asset as Sprite)?.Path ?? paths.GetValueOrDefault(asset);

    /// <summary>Finds a file by its path with the extension.</summary>
    public static bool TryFind(string file, [NotNullWhen(true)] out string? fullPath)
    {
        foreach (var root in roots)
        {
            fullPath = Path.Combine(root, file);
            if (File.Exists(fullPath))
                return true;
        }
        fullPath = null;
        return false;
    }

    public static string? ReadText(string file) => TryFind(file, out var fullPath) ? File.ReadAllText(fullPath) : null;

    public static void Unload(object asset)
    {
        if (!paths.Remove(asset, out var path))
            return;
        loaded.Remove((asset.GetType(), path));
        (asset as IDisposable)?.Dispose();
    }

    public static void Reset()
    {
        foreach (var asset in loaded.Values)
            (asset as IDisposable)?.Dispose();
        loaded.Clear();
        paths.Clear();
        roots.Clear();
        loaders.Clear();
        AssetLoaded = null;
    }
}
