/*
 * Applies the extras of a drunk potion: a skill and two attributes are checked independently, so
 * one use can give several of them at once.
 */
namespace Emberway;

/// <summary>What skills and gear add to a potion.</summary>
public sealed partial class CmpHealButton
{
    const float BurstRadius = 1.75f;

    void GiveBonuses()
    {
        if (p.GetSkill(SkillDef.REVITALIZE_DEF_ID)?.level is > 0 and var skill)
            p.AddStatusEffect(new StatusEffect(StatusEffectType.PotionPowerIncrease, p, skill));
        // The bonus is turned into a whole number by dividing it by the effect's first base value
        // and dropping the rest: 0.25 / 0.1 gives 2. The check on that base value keeps the
        // divisor above zero.
        if (p.GetAttributeValue(Attrib.PotionAttackSpeedBonus) is > 0 and var speed && DefManager.GetStatusEffect(StatusEffectType.StaminaBoost) is { attributes: [var first, ..] } && first.baseValue > 0)
            p.AddStatusEffect(new StatusEffect(StatusEffectType.StaminaBoost, this, (int)(speed / first.baseValue)));
        if (p.GetAttributeValue(Attrib.PotionBurst) is > 0 and var power)
            Burst(power);
    }

    void Burst(float power)
    {
        // Both radii are equal, so the burst has a single range around the hero.
        Game.DamageMonstersInRadius(p.Position, new DamageData
        {
            attackType = AttackType.Other,
            amount = power,
            source = p,
            ignoresDefense = true,
            knockBack = true,
            knockbackY = 0.3f,
            minimumRadius = BurstRadius,
            maximumRadius = BurstRadius,
        });
        Game.CreateGenEffect(p.Position, GenEffectType.EmergencyResponse, 2, p.Transform);
    }
}
