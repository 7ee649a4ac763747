namespace Emberway;

/// <summary>Colours that run over all of him, over his weapon or over the rest.</summary>
public sealed partial class Player
{
    PaletteRenderer[] ArmorGroup => [Body_PaletteRenderer, Armor_PaletteRenderer, Helmet_PaletteRenderer];

    public void PlayArmorPaletteAnim(AnimPaletteData data)
    {
        foreach (var layer in ArmorGroup)
            layer.PlayPaletteAnim(data);
    }

    public void PlayArmorPaletteAnim(AnimPaletteData data, int playCount)
    {
        foreach (var layer in ArmorGroup)
            layer.PlayPaletteAnim(data, playCount);
    }

    public void PlayArmorPaletteAnim(AnimPaletteData data, float playTime)
    {
        foreach (var layer in ArmorGroup)
            layer.PlayPaletteAnim(data, playTime);
    }

    public void PlayWeaponPaletteAnim(AnimPaletteData data) => Weapon_PaletteRenderer.PlayPaletteAnim(data);

    public void PlayWeaponPaletteAnim(AnimPaletteData data, int playCount) => Weapon_PaletteRenderer.PlayPaletteAnim(data, playCount);

    public void PlayWeaponPaletteAnim(AnimPaletteData data, float playTime) => Weapon_PaletteRenderer.PlayPaletteAnim(data, playTime);

    public void PlayFullPaletteAnim(AnimPaletteData data)
    {
        PlayArmorPaletteAnim(data);
        PlayWeaponPaletteAnim(data);
    }

    public void PlayFullPaletteAnim(AnimPaletteData data, int playCount)
    {
        PlayArmorPaletteAnim(data, playCount);
        PlayWeaponPaletteAnim(data, playCount);
    }

    public void PlayFullPaletteAnim(AnimPaletteData data, float playTime)
    {
        PlayArmorPaletteAnim(data, playTime);
        PlayWeaponPaletteAnim(data, playTime);
    }
}
