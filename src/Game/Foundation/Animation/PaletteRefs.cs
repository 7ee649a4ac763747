namespace Emberway;

/// <summary>The palettes of the hero, hair and gear, by name.</summary>
public sealed class PaletteRefs : OrvData
{
    public Palette? GetPalette(string name) => Game.LoadRes<Palette>("Palettes/" + name);

    public Palette? GetPlayerPalette() => GetPalette("player_palette");

    /// <summary>All hair shares one palette.</summary>
    public Palette? GetPaletteForGearDefId(int id) =>
        GetPalette(
            DefManager.GetGearDef(id) is { type: GearType.Helmet, subtype: GearSubtype.Hair }
                ? "hair_palette"
                : (DefManager.GetGearDef(id)?.LookId ?? id) + "_palette"
        );
}
