using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>
/// Tuning values that are loaded by path on first use: "Curves" is the file tuning/Curves.json. Other files refer to it by that path.
/// </summary>
public abstract class OrvData : IJsonOnDeserialized
{
    /// <summary>The last part of the path; empty for a record inside another file.</summary>
    public string ResourceName { get; private set; } = "";

    /// <summary>Called when the record has been read: builds its lookups.</summary>
    protected virtual void OnEnable() { }

    void IJsonOnDeserialized.OnDeserialized() => OnEnable();

    /// <summary>Registers all types of tuning files, and the clips that they name, with the resources.</summary>
    public static void Register()
    {
        Resources.Register(OrvAnimationClip.Load);
        Resources.Register(OrvAnimationClip.ClipFile.Load);
        LevelFiles.Register();
        foreach (var type in typeof(OrvData).Assembly.GetTypes())
        {
            if (type.IsSubclassOf(typeof(OrvData)) && !type.IsAbstract && !Resources.CanLoad(type))
                Resources.Register(type, path => Load(type, path));
        }
    }

    static OrvData? Load(Type type, string path)
    {
        var file = $"tuning/{path}.json";
        if (Resources.ReadText(file) is not { } text)
            return null;
        var data = (OrvData)Json.ReadContent(type, text, file);
        data.ResourceName = path[(path.LastIndexOf('/') + 1)..];
        return data;
    }
}
