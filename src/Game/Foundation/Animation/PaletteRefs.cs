namespace Emberway;

/// <summary>The palettes of the hero, his hair and his gear, by name.</summary>
public sealed class PaletteRefs : OrvData
{
    public List<Palette> palettes = [];

    readonly Dictionary<string, Palette> _paletteMap = [];

    protected override void OnEnable()
    {
        foreach (var palette in palettes)
            _paletteMap.TryAdd(NameOf(palette), palette);
    }

    /// <summary>Palettes are named by their whole path, but asked for by its last part.</summary>
    static string NameOf(Palette palette) => palette.Name[(palette.Name.LastIndexOf('/') + 1)..];

    public Palette? GetPalette(string name) => _paletteMap.GetValueOrDefault(name);

    public Palette? GetPlayerPalette() => GetPalette("player_palette");

    public bool AddPalette(Palette palette)
    {
        var isNew = _paletteMap.TryAdd(NameOf(palette), palette);
        return palettes.AddIfNotExists(palette) || isNew;
    }
}
