namespace Emberway;

public enum SoundSequenceType
{
    None = 0,
    BattleEffectDark = 1000,
    BattleEffectVigilante = 1001,
    BattleEffectNagaCurse = 1002,
    BattleEffectBrillianceMantle = 1003,
    BattleEffectLavaGeyser = 1004,
    ItemThrow = 2000,
    ItemDrink = 2001,
    ItemEat = 2002,
    ItemDrinkPotion = 2003,
    AbilityWarriorSuperDeactivated = 3000,
    AbilityRogueSuperActivated = 3001,
    AbilityRogueSuperDeactivated = 3002,
    AbilitySnowballHit = 3003,
    BattleBossFinalHit = 4000,
    Count = 4001,
}
