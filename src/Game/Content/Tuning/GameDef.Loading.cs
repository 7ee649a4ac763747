namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>The asset in the field, read now when there is none yet. A missing one is an error on every read.</summary>
    static T LazyLoadDef<T>(ref T? field, string path) where T : OrvData
    {
        if (field is null && path.Length > 0)
            field = Resources.Load<T>(path);
        if (field is null)
            Log.Error($"Couldn't load def at path: {path}");
        return field!;
    }

    /// <summary>Every asset of the kind in a folder. None at all is an empty list.</summary>
    static List<T> LazyLoadAllDefs<T>(ref List<T>? field, string path) where T : OrvData =>
        field ??= [.. Resources.Names($"tuning/{path}").Select(name => Resources.Load<T>(path + name)).OfType<T>()];
}
