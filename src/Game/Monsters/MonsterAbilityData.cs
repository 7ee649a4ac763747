namespace Emberway;

public class MonsterAbilityData
{
    public OrvAnimationClip? animation;
    public int weight;
    public float apCostPerUse;
    public float abilityAttackRate = 1;
    public float valueBase;
    public float valueGrowth;
    public bool usePlayerLane;
    public float rangeMin;
    public float rangeMax;
    public float rangeWidth = 1;
    public float damageMult = 1;
    public DamageElement damageType;
}
