namespace Emberway;

/// <summary>The layers of the hero's sprite, in a run or in a menu.</summary>
public interface IHeroFigure
{
    /// <summary>Body, armour and helmet.</summary>
    PaletteRenderer[] ArmorGroup { get; }

    PaletteRenderer WeaponLayer { get; }
}
