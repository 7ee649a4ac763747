using System.Reflection;
using System.Text.Json;

namespace Emberway;

/// <summary>What must be set up before content is read: the folder, and the types of resources.</summary>
public static class GameContent
{
    public static void Open()
    {
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
        ComponentTypes.Register(typeof(GameContent).Assembly);
        OrvData.Register();
    }

    /// <summary>Looks over what the game reads only when it needs it, so that a bad file stops the start and not a run.</summary>
    /// <exception cref="ContentException">The first file that is broken or missing.</exception>
    public static void Check()
    {
        if (NeededFiles().FirstOrDefault(file => !Resources.TryFind(file, out _)) is { } missing)
            throw new ContentException(missing, 0, "it is missing");
        foreach (var file in Files("tuning", "*.json"))
            Json.Read(typeof(JsonElement), Resources.ReadText(file)!, file);
        foreach (var file in Files("", "*.xml"))
            Resources.Load<SceneObject>(Path.ChangeExtension(file, null));
    }

    /// <summary>
    /// The files that the game can't start without. Definition tables and templates have the names of their classes; style sheets and the map are
    /// read at the start anyway.
    /// </summary>
    static IEnumerable<string> NeededFiles()
    {
        yield return LocalizationManager.GetLanguagePath(LocalizedLanguage.English);
        foreach (var table in typeof(GameDef).GetProperties().Select(property => property.PropertyType))
        {
            if (table.IsSubclassOf(typeof(OrvData)) && table != typeof(UIStyle) && table != typeof(MapNodesDef))
                yield return $"tuning/{table.Name}.json";
        }
        foreach (var widget in typeof(OrvCmp).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(OrvCmp))))
        {
            if (widget.GetField("CMP_NAME", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic) is { } name)
                yield return $"UI/Components/{name.GetValue(null)}.xml";
        }
    }

    static IEnumerable<string> Files(string folder, string pattern) =>
        from root in Resources.Roots
        where Directory.Exists(Path.Combine(root, folder))
        from file in Directory.EnumerateFiles(Path.Combine(root, folder), pattern, SearchOption.AllDirectories)
        select Path.GetRelativePath(root, file).Replace('\\', '/');
}
