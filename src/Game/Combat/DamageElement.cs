/*
 * Numbers the elements; DamageData counts the range Magical to Poison (1 to 8) as magical, so the
 * order matters.
 */
namespace Emberway;

public enum DamageElement
{
    Physical = 0,
    Magical = 1,
    Light = 2,
    Darkness = 3,
    Fire = 4,
    Ice = 5,
    Lightning = 6,
    Earth = 7,
    Poison = 8,
    Bleed = 9,
    Weapon = 10,
}
