/*
 * Holds one row of plain values for each monster: movement, attacks, defences and wandering.
 * Nothing is calculated here, and a number that the data leaves out stays 0.
 */
namespace Emberway;

/// <summary>The imported table of monsters. Values named "Growth" are added once for each level after the first.</summary>
public sealed class TempMonsterDatas
{
    public List<TempMonsterData> defs = [];
}

public sealed class TempMonsterData : OrvDefinition
{
    public MonsterTier tier;
    public MonsterRarity rarity;
    public MonsterType type;
    /// <summary>
    /// Separate from the inherited niceName, which is the one that ToString shows.
    /// </summary>
    public string name = "";
    public float knockbackMultiplier;
    public float speed;
    public float speedRandomOffset;
    public float damagedSpeedBonus;
    public float hpBase;
    /// <summary>
    /// By the table's rule, a base of 100 and a growth of 10 make 140 at level 5: 100 + 4 * 10.
    /// </summary>
    public float hpGrowth;
    /// <summary>
    /// Stored apart from the elements of the melee and ranged attacks, so the three can differ.
    /// </summary>
    public DamageElement element;
    public float meleeAtkBase;
    public float meleeAtkGrowth;
    public float meleeAtkDist;
    public DamageElement meleeAttackElement;
    public float meleeAtkRate;
    public float rangedAttackMin;
    public float rangedAttackMax;
    public float rangedAttackRate;
    public float rangedAttackBase;
    public float rangedAttackGrowth;
    public EnemyProjectileType rangedProjectileType;
    public DamageElement rangedDamageType;
    public float defBase;
    public float defGrowth;
    public float mdefBase;
    public float mdefGrowth;
    public float critResBase;
    public float critResGrowth;
    public float accuracyBase;
    public float accuracyGrowth;
    public float dodgeChance;
    public float slowDownRadius;
    public float slowDownAmount;
    public float slowDownTickAmount;
    public float wanderTimeMin;
    public float wanderTimeMax;
}
