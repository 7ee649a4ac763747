namespace Emberway;

/// <summary>Hints that each player sees once. The numbers are saved, so they must not change.</summary>
[Flags]
public enum SeenFlag : ulong
{
    firstAbility = 1,
    firstGear = 2,
    firstSkill = 4,
    swingWeapon = 8,
    useShield = 16,
    useChargeAttack = 32,
    firstRangedEnemy = 64,
    firstPotion = 128,
    firstCombo = 256,
    firstCast = 512,
    firstSuper = 1024,
    firstItem = 2048,
    firstTool = 4096,
    firstReward = 8192,
    firstAuto = 16384,

    /// <summary>The hero has rested at an outpost, whether the player went on or home.</summary>
    firstRest = 32768,
    NONE_32 = 1UL << 32,
    NONE_63 = 1UL << 63,
}
