/*
 * Selects the list that a roll draws from: normal, looping or dragon bonuses.
 */
namespace Emberway;

public enum EmberBonusType
{
    Normal = 0,
    Loop = 1,
    Dragon = 2,
}
