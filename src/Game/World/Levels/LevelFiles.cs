namespace Emberway;

/// <summary>The level files among the resources: "levels/meadow/brook#1" is that section in its second mood.</summary>
public static class LevelFiles
{
    public const string Folder = "levels";
    public const string LegendName = "legend";

    const string MapFile = Folder + "/map.txt";

    static readonly Dictionary<string, Legend> legends = [];

    /// <summary>The legend that all lands share.</summary>
    public static Legend Legend => LegendOf(Folder);

    /// <summary>A land's folder can extend the common legend with its own.</summary>
    static Legend LegendOf(string folder)
    {
        if (legends.TryGetValue(folder, out var known))
            return known;
        var file = $"{folder}/{LegendName}.txt";
        return legends[folder] =
            folder == Folder ? Legend.Read(file, Text(file))
            : Resources.ReadText(file) is { } own ? Legend.Read(file, own, Legend)
            : Legend;
    }

    [StaticReset]
    internal static void ResetStatics() => legends.Clear();

    public static void Register()
    {
        ResetStatics();
        Resources.Register(LoadSection);
        Resources.Register(_ => MapReader.Read(MapFile, Text(MapFile)));
        Resources.Register(LoadArea);
    }

    /// <summary>Loads "levels/map#8" as area 8 of the map.</summary>
    static MapAreaDef? LoadArea(string path) =>
        path.Split('#') is [_, var id] && Resources.Load<MapNodesDef>("MapNodesDef") is { } map ? map.GetMapArea(int.Parse(id)) : null;

    static SectionPlan? LoadSection(string path)
    {
        var parts = path.Split('#');
        var file = parts[0] + ".txt";
        return Resources.ReadText(file) is { } text
            ? SectionReader.Read(path, file, text, LegendOf(file[..file.LastIndexOf('/')]), parts.Length > 1 ? int.Parse(parts[1]) : 0)
            : null;
    }

    static string Text(string file) => Resources.ReadText(file) ?? throw new ContentException(file, 0, "the file is missing");
}
