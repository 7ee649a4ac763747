/*
 * Sorts attacks into three kinds, with their numbers fixed explicitly.
 */
namespace Emberway;

public enum AttackType
{
    Melee = 0,
    Ranged = 1,
    Other = 2,
}
