namespace Emberway;

/// <summary>The level's texts among the resources: "levels/meadow/brook#1" is that section in its second mood.</summary>
public static class LevelFiles
{
    public const string Folder = "levels";

    const string LegendFile = Folder + "/legend.txt";
    const string MapFile = Folder + "/map.txt";

    static Legend? legend;

    public static Legend Legend => legend ??= Legend.Read(LegendFile, Text(LegendFile));

    internal static void Forget() => legend = null;

    public static void Register()
    {
        Forget();
        Resources.Register(LoadSection);
        Resources.Register(_ => MapReader.Read(MapFile, Text(MapFile)));
        Resources.Register(LoadArea);
    }

    /// <summary>"levels/map#8" is area 8 of the map.</summary>
    static MapAreaDef? LoadArea(string path) =>
        path.Split('#') is [_, var id] && Resources.Load<MapNodesDef>("MapNodesDef") is { } map ? map.GetMapArea(int.Parse(id)) : null;

    static SectionPlan? LoadSection(string path)
    {
        var parts = path.Split('#');
        var file = parts[0] + ".txt";
        return Resources.ReadText(file) is { } text ? SectionReader.Read(path, file, text, Legend, parts.Length > 1 ? int.Parse(parts[1]) : 0) : null;
    }

    static string Text(string file) => Resources.ReadText(file) ?? throw new ContentException(file, 0, "the file is missing");
}
