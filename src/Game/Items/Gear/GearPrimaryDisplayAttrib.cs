/*
 * Shares its numbers with DisplayAttrib, except that None is 0 here.
 */
namespace Emberway;

public enum GearPrimaryDisplayAttrib
{
    None = 0,
    STR = 2,
    DEX = 3,
    DEF = 5,
    INT = 7,
}
