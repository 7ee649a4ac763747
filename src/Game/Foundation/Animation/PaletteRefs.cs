namespace Emberway;

/// <summary>The palettes of the hero, hair and gear, by name.</summary>
public sealed class PaletteRefs : OrvData
{
    /// <summary>Palettes that were added while the game runs. Of those with the same name the first is used.</summary>
    public List<Palette> palettes = [];

    public Palette? GetPalette(string name) => palettes.Find(palette => Path.GetFileName(palette.Name) == name) ?? Game.LoadRes<Palette>("Palettes/" + name);

    /// <summary>False when the palette was there already.</summary>
    public bool AddPalette(Palette palette) => palettes.AddIfNotExists(palette);

    public Palette? GetPlayerPalette() => GetPalette("player_palette");

    /// <summary>All hair shares one palette.</summary>
    public Palette? GetPaletteForGearDefId(int id) =>
        GetPalette(
            DefManager.GetGearDef(id) is { type: GearType.Helmet, subtype: GearSubtype.Hair }
                ? "hair_palette"
                : (DefManager.GetGearDef(id)?.LookId ?? id) + "_palette"
        );
}
