/*
 * Plays and stops palette animations on the figure's layers. The body, armour and helmet are
 * handled as one group through OnArmor, while the weapon is driven on its own; the full versions
 * do both.
 */
namespace Emberway;

public sealed partial class DisplayPlayer
{
    /// <summary>
    /// Builds a new array at each read, so it follows the current fields.
    /// </summary>
    PaletteRenderer[] ArmorGroup => [Body_PaletteRenderer, Armor_PaletteRenderer, Helmet_PaletteRenderer];

    public void PlayWeaponPaletteAnim(AnimPaletteData data) => Weapon_PaletteRenderer.PlayPaletteAnim(data);

    /// <summary>
    /// The type of the second argument picks the overload: 2 is a number of plays, 2f a playing
    /// time.
    /// </summary>
    public void PlayWeaponPaletteAnim(AnimPaletteData data, int playCount) => Weapon_PaletteRenderer.PlayPaletteAnim(data, playCount);

    public void PlayWeaponPaletteAnim(AnimPaletteData data, float playTime) => Weapon_PaletteRenderer.PlayPaletteAnim(data, playTime);

    public void PlayArmorPaletteAnim(AnimPaletteData data) => OnArmor(layer => layer.PlayPaletteAnim(data));

    public void PlayArmorPaletteAnim(AnimPaletteData data, int playCount) => OnArmor(layer => layer.PlayPaletteAnim(data, playCount));

    public void PlayArmorPaletteAnim(AnimPaletteData data, float playTime) => OnArmor(layer => layer.PlayPaletteAnim(data, playTime));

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

    /// <summary>
    /// Covers both groups, whichever method started the animation.
    /// </summary>
    public void StopPaletteAnim()
    {
        OnArmor(layer => layer.StopPaletteAnim());
        Weapon_PaletteRenderer.StopPaletteAnim();
    }

    /// <summary>
    /// A layer added to ArmorGroup is reached by each armour method through this loop.
    /// </summary>
    void OnArmor(Action<PaletteRenderer> apply)
    {
        foreach (var layer in ArmorGroup)
            apply(layer);
    }
}
