/*
 * Numbers the fonts; DamageNumberData puts these numbers into its sprite names.
 */
namespace Emberway;

public enum DamageFontType
{
    Normal = 1,
    PlayerTakeDamage = 3,
    HealHP = 4,
    HealAP = 5,
    Critical = 7,
    Magical = 8,
    MagicalCrit = 9,
}
