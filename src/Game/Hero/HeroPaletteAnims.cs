/*
 * Extends every IHeroFigure with palette animations, so the hero in a run and the one in a menu
 * share the same calls. The armour methods go through ArmorGroup, the weapon methods touch only
 * WeaponLayer, and the full methods call both in turn. Each comes in three forms: plain, with a
 * play count and with a play time.
 */
namespace Emberway;

/// <summary>Palette animations over the whole hero, over the weapon or over the rest.</summary>
public static class HeroPaletteAnims
{
    public static void PlayArmorPaletteAnim(this IHeroFigure figure, AnimPaletteData data) =>
        Array.ForEach(figure.ArmorGroup, layer => layer.PlayPaletteAnim(data));

    /// <summary>
    /// The type of the last argument picks the overload: 2 means two plays, while 2f means a play
    /// time of 2.
    /// </summary>
    public static void PlayArmorPaletteAnim(this IHeroFigure figure, AnimPaletteData data, int playCount) =>
        Array.ForEach(figure.ArmorGroup, layer => layer.PlayPaletteAnim(data, playCount));

    public static void PlayArmorPaletteAnim(this IHeroFigure figure, AnimPaletteData data, float playTime) =>
        Array.ForEach(figure.ArmorGroup, layer => layer.PlayPaletteAnim(data, playTime));

    public static void PlayWeaponPaletteAnim(this IHeroFigure figure, AnimPaletteData data) => figure.WeaponLayer.PlayPaletteAnim(data);

    public static void PlayWeaponPaletteAnim(this IHeroFigure figure, AnimPaletteData data, int playCount) =>
        figure.WeaponLayer.PlayPaletteAnim(data, playCount);

    public static void PlayWeaponPaletteAnim(this IHeroFigure figure, AnimPaletteData data, float playTime) =>
        figure.WeaponLayer.PlayPaletteAnim(data, playTime);

    /// <summary>
    /// The weapon isn't part of ArmorGroup, so both calls are needed to reach the whole figure.
    /// </summary>
    public static void PlayFullPaletteAnim(this IHeroFigure figure, AnimPaletteData data)
    {
        figure.PlayArmorPaletteAnim(data);
        figure.PlayWeaponPaletteAnim(data);
    }

    public static void PlayFullPaletteAnim(this IHeroFigure figure, AnimPaletteData data, int playCount)
    {
        figure.PlayArmorPaletteAnim(data, playCount);
        figure.PlayWeaponPaletteAnim(data, playCount);
    }

    public static void PlayFullPaletteAnim(this IHeroFigure figure, AnimPaletteData data, float playTime)
    {
        figure.PlayArmorPaletteAnim(data, playTime);
        figure.PlayWeaponPaletteAnim(data, playTime);
    }

    /// <summary>
    /// Stops armour and weapon alike, even if only one of them was started.
    /// </summary>
    public static void StopPaletteAnim(this IHeroFigure figure)
    {
        Array.ForEach(figure.ArmorGroup, layer => layer.StopPaletteAnim());
        figure.WeaponLayer.StopPaletteAnim();
    }
}
