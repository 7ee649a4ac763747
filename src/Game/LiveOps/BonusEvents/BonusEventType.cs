/*
 * Separates gold from experience bonuses, and monsters from bosses. BonusEventActive compares the
 * exact value.
 */
namespace Emberway;

public enum BonusEventType
{
    DoubleGoldGlobal = 0,
    DoubleGoldMonsters = 1,
    DoubleGoldBosses = 2,
    NOT_IMPLEMENTED_DoubleGoldChests = 3,
    DoubleXPGlobal = 4,
    DoubleXPMonster = 5,
    DoubleXPBosses = 6,
}
