/*
 * Adds the hammer's damage, debris and chance values to a modification, each worked out from a
 * value at level 1 and a growth per further level.
 */
namespace Emberway;

public class MegaHammerModDef : ToolModDef
{
    public float damageBase;
    public float damageGrowth;
    public float radiusGrowth;
    public int debrisCountBase;
    public float debrisCountGrowth;
    public float stunChanceBase;
    public float stunChanceGrowth;
    public float defDownChanceBase;
    public float defDownChanceGrowth;
    public float earthRuptureChanceBase;
    public float earthRuptureChanceGrowth;
    public GenEffectType genEffectBG = GenEffectType.MegaHammerBG;
    public GenEffectType genEffectFG = GenEffectType.MegaHammerFG;
    public DamageData damageData = new();

    public float GetDamage(int level) => Amount(damageBase, damageGrowth, level);

    /// <summary>
    /// The level 1 radius comes from damageData, so changing maximumRadius there shifts the radius
    /// at all levels.
    /// </summary>
    public float GetRadius(int level) => Amount(damageData.maximumRadius, radiusGrowth, level);

    /// <summary>
    /// The growth is cut to a whole number: with base 3 and growth 0.5, level 2 gives 3 and level 3
    /// gives 4.
    /// </summary>
    public int GetDebrisCount(int level) => Count(debrisCountBase, debrisCountGrowth, level);

    public float GetStunChance(int level) => Amount(stunChanceBase, stunChanceGrowth, level);

    public float GetDefDownChance(int level) => Amount(defDownChanceBase, defDownChanceGrowth, level);

    public float GetEarthRuptureChance(int level) => Amount(earthRuptureChanceBase, earthRuptureChanceGrowth, level);
}
