/*
 * Tags the value of a BonusAttribute; NA is what an unset field holds.
 */
namespace Emberway;

public enum BonusAttribType
{
    NA = 0,
    Flat = 1,
    Mul = 2,
}
