/*
 * Lists attributes for display under explicit numbers with gaps, so values aren't positions.
 */
namespace Emberway;

public enum DisplayAttrib
{
    NONE = -1,
    STR = 2,
    DEX = 3,
    AGI = 4,
    DEF = 5,
    MDEF = 6,
    INT = 7,
    RES = 8,
    LUCK = 9,
    ATK = 44,
    MATK = 45,
    DPS = 142,
}
