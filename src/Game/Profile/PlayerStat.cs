namespace Emberway;

public enum PlayerStat
{
    TotalDistance = 0,
    UseAbilityFieldMedicWithAllies = 1,
    UseAbilityBerserkAtCriticalHp = 2,
    UseAbilityBladeShot = 3,
    UseAbilityFireWithinOneSecond = 4,
    CompleteRaidWithAllyAsSameClass = 5,
    UseHpPotionWhileAtFullHealth = 6,
    DefeatEnemiesAtCriticalHp = 7,
    UseBattleItemsWithLessThan1000Gold = 8,
    Revives = 9,
    DefeatBossWithoutTakingDamage = 10,
    DodgesWhileAtCriticalHp = 11,
    ReviveAlliesInRaid = 12,
    UseBattleItemsAtLowHp = 13,
    SpikeKOs = 14,
    DefeatEnemiesWhileSuperActive = 15,
    BoomerangKills = 16,
    MagicBowKills = 17,
    AncientUrnKills = 18,
    ArcaneBookKills = 19,
    MegaHammerKills = 20,
    UseBattleItems = 21,
    UseAbilities = 22,
    NoApAfterKoOrDungeonCompletion = 23,
}
