namespace Emberway;

/// <summary>The palettes of the hero, his hair and his gear, by name.</summary>
public sealed class PaletteRefs : OrvData
{
    public Palette? GetPalette(string name) => Game.LoadRes<Palette>("Palettes/" + name);

    public Palette? GetPlayerPalette() => GetPalette("player_palette");
}
