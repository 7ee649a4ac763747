/*
 * Answers attribute queries from outside by taking the value in the attribute set and adjusting it
 * for the moment. The adjustments for low health, few monsters and luck are worked out on each
 * read and never stored, so they need no refresh. Levels are read here too, capped where a status
 * effect limits them.
 */
namespace Emberway;

/// <summary>Attributes as other classes read them: a few depend on the hero's health, on the fight and on luck.</summary>
public sealed partial class Player
{
    const int FewMonsters = 3;

    public CharacterClassInst? _classInst;

    public CharacterClassInst? ClassInst => _classInst;

    public int SoulStacks => GetStatusEffectsOfType(StatusEffectType.Souls).Count;

    public int HarvesterStacks => GetStatusEffectsOfType(StatusEffectType.Harvester).Count;

    public float GetAttributeBase(Attrib attribute) => attributes.GetAttributeBaseValue(attribute);

    public bool HasAttribVal(Attrib attribute) => GetAttributeValue(attribute) > 0;

    /// <summary>
    /// Calls itself for the bonus attributes and, through CalculateLuckFactor, for Luck. Those have
    /// no arm of their own and end in the default one; giving Luck an arm that uses luck would
    /// never return.
    /// </summary>
    public override float GetAttributeValue(Attrib attribute)
    {
        var value = attributes.GetAttributeValue(attribute);
        // Agility 10 with a 20 percent bonus and three monsters on screen gives 12; with four it
        // stays 10. Luck multiplies critical chance, so a chance of 0 stays 0, but it is added to
        // the loot and free cast chances, which can rise from 0.
        return attribute switch
        {
            Attrib.Strength when isLowHealth => value + GetAttributeValue(Attrib.BonusStrengthLessThan20PercentHealth),
            Attrib.Agility when ActorFactory.currentOnScreenMonsters.Count <= FewMonsters => value
                * (1 + GetAttributeValue(Attrib.AgilityIncrease3OrLessEnemies) / 100),
            Attrib.CriticalChance => value * (1 + CalculateLuckFactor(Luck.luckCriticalIncrease / 100, Luck.luckCriticalCap / 100)),
            Attrib.RmNegStatEffectOnHPPotUsePerc => value * (1 + CalculateLuckFactor(Luck.luckRejuvenateIncrease / 100, Luck.luckRejuvenateCap / 100)),
            Attrib.DontConsumeBattleItemOnUseChance => value + CalculateLuckFactor(Luck.luckFreeItemIncrease, Luck.luckFreeItemAbilityCap),
            Attrib.BetterQualityRareLoot => value + CalculateLuckFactor(Luck.luckScavengeRareIncrease, Luck.luckScavengeRareCap),
            Attrib.BetterQualityMythicalLoot => value + CalculateLuckFactor(Luck.luckScavengeMythicIncrease, Luck.luckScavengeMythicCap),
            Attrib.BetterQualityLegendaryLoot => value + CalculateLuckFactor(Luck.luckScavengeLegendaryIncrease, Luck.luckScavengeLegendaryCap),
            Attrib.DoubleCastAbilityChance => value + CalculateLuckFactor(Luck.luckCopyAbilityIncrease, Luck.luckCopyAbilityCap),
            Attrib.FreeAbilityOnAttackChance => value + CalculateLuckFactor(Luck.luckAutoAbilityIncrease, Luck.luckAutoAbilityCap),
            _ => value,
        };
    }

    static LuckData Luck => Game.Def.luckData;

    /// <summary>
    /// Luck 50 at 0.1 a point gives 5, cut to 4 by a cap of 4. Negative luck counts as 0. The cap
    /// must not be negative, or Math.Clamp throws.
    /// </summary>
    public float CalculateLuckFactor(float luckIncrement, float luckCapAmount) => Math.Clamp(GetAttributeValue(Attrib.Luck) * luckIncrement, 0, luckCapAmount);

    /// <summary>
    /// Without a class the level is 1, and no limit is applied.
    /// </summary>
    public int GetLevel() => _classInst is null ? 1 : ClampedPowerLevelVal(_classInst.level);

    /// <summary>Some areas limit the hero's level.</summary>
    public int ClampedPowerLevelVal(int level) => GetFirstStatusEffectOfType(StatusEffectType.PowerLevel) is { } limit ? Math.Min(level, limit.level) : level;

    public SkillInst? GetSkill(int skillDefId) => _classInst?.GetSkillInstance(skillDefId);
}
