/*
 * Separates ability damage into two kinds, ATK and MATK, with fixed numeric values.
 */
namespace Emberway;

public enum AbilityDamageType
{
    ATK = 0,
    MATK = 1,
}
