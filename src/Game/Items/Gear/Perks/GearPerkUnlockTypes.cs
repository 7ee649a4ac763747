namespace Emberway;

public enum GearPerkUnlockTypes
{
    Xp = 0,
    EnemyDefeats = 1,
    EnemiesDefeatsWithWeaponSuper = 2,
    EliteEnemyDefeats = 3,
    BossEnemyDefeats = 4,
    CriticalHits = 5,
    Distance = 6,
    Blocks = 7,
    BattleItemsUsed = 8,
    AbilitiesUsed = 9,
}
