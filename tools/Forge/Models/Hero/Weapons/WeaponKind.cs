namespace Emberway.Forge;

/// <summary>The kinds of weapon, numbered as the game's gear subtypes.</summary>
public enum WeaponKind
{
    Sword,
    Staff,
    Axe,
    Dagger,
    Spear,
    Rod,
}
