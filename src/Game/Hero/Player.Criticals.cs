namespace Emberway;

/// <summary>Critical hits, and bonuses for elements.</summary>
public sealed partial class Player
{
    const float CriticalCurve = 0.6f;

    /// <summary>In percent. A rate equal to the target's resistance gives the lowest chance.</summary>
    public float GetCriticalChance(Actor monster)
    {
        var rate = GetAttributeValue(Attrib.CriticalRate) / MathF.Max(1, monster.GetAttributeValue(Attrib.CriticalResist));
        return Math.Clamp((MathF.Pow(MathF.Max(0, rate), CriticalCurve) - 1) * 100, Game.Def.minCriticalChance, Game.Def.maxCriticalChance);
    }

    public void ApplyCritDamageAmount(DamageElement damageType, ref float finalDamage)
    {
        var factor = GetAttributeValue(Attrib.CriticalDamage);
        if (damageType == DamageElement.Magical)
            finalDamage += GetAttributeValue(Attrib.MagCritUp);
        if (damageType == DamageElement.Physical)
        {
            finalDamage += GetAttributeValue(Attrib.PhysCritUp);
            factor += FightingSpirit();
        }
        finalDamage *= factor;
    }

    /// <summary>With the skill, each missing percent of health increases physical critical damage.</summary>
    float FightingSpirit() =>
        GetSkill(SkillDef.FIGHTING_SPIRIT_DEF_ID) is null
            ? 0
            : Math.Clamp(1 - _hpRatio, 0, MathF.Max(0, GetAttributeValue(Attrib.BonusCap))) * 100 * GetAttributeValue(Attrib.PhysicalCritUp);

    /// <summary>Percent.</summary>
    public float GetDamageTypeModifer(DamageElement damageType) =>
        damageType switch
        {
            DamageElement.Magical => GetAttributeValue(Attrib.MagicalDamageIncrease),
            DamageElement.Light => GetAttributeValue(Attrib.LightDamageIncrease),
            DamageElement.Darkness => GetAttributeValue(Attrib.DarkDamageIncrease),
            DamageElement.Fire => Exclusive(Attrib.FireDamageIncrease),
            DamageElement.Ice => Exclusive(Attrib.IceDamageIncrease),
            DamageElement.Lightning => Exclusive(Attrib.LightningDamageIncrease),
            DamageElement.Earth => GetAttributeValue(Attrib.EarthDamageIncrease),
            DamageElement.Poison => GetAttributeValue(Attrib.PoisonDamageIncrease),
            _ => 0,
        };

    float Exclusive(Attrib ofElement) => GetAttributeValue(ofElement) + GetAttributeValue(Attrib.EvaluatedElementalExlusivityBonus);
}
