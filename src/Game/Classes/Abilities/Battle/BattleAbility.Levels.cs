namespace Emberway;

/// <summary>The ability's strength: from its own level and from the hero's attributes.</summary>
public partial class BattleAbility
{
    protected const float LeastStrength = 15;

    public int AbilityLevel => GetLevelBonuses(player, AbilityDef) + player.ClampedPowerLevelVal(_ability?.level ?? 1);

    public int ProjectileLevel => LevelOfThings(Game.Def.abilityAttributeProjectileFactor);

    public int StatusEffectLevel => LevelOfThings(Game.Def.abilityAttributeStatusEffectFactor);

    public int BattleEffectLevel => LevelOfThings(Game.Def.abilityAttributeBattleEffectFactor);

    /// <summary>The level of what the ability creates.</summary>
    /// <param name="factor">How much the bonus from attributes counts.</param>
    int LevelOfThings(float factor) => player.ClampedPowerLevelVal(AbilityLevel) + (int)(factor * GetAbilityAttributeBonus());

    /// <summary>An ability can override it, to let one of the hero's attributes strengthen what it creates.</summary>
    protected virtual float GetAbilityAttributeBonus() => 0;

    /// <summary>One of the ability's values; 0 when it has no value of that index.</summary>
    public float GetValue(int index) => _ability?.GetValue(index, 0, GetLevelBonuses(player, AbilityDef)) ?? 0;

    /// <summary>A value that is used as a divisor, so it is at least 1.</summary>
    protected int GetCount(int index) => Math.Max(1, (int)GetValue(index));

    public static int GetLevelBonuses(Player hero, Ability_Def? ability)
    {
        if (ability is null)
            return 0;
        var bonus = Whole(Attrib.AbilityLevelIncrease);
        if (ability.element == DamageElement.Physical)
            return bonus + Whole(Attrib.PhysicalAbilityLevelIncrease);
        return bonus
            + Whole(Attrib.ElementalAbilityLevelIncrease)
            + ability.element switch
            {
                DamageElement.Light => Whole(Attrib.LightAbilityLevelIncrease),
                DamageElement.Darkness => Whole(Attrib.DarkAbilityLevelIncrease),
                DamageElement.Fire => Whole(Attrib.FireAbilityLevelIncrease),
                DamageElement.Ice => Whole(Attrib.IceAbilityLevelIncrease),
                DamageElement.Lightning => Whole(Attrib.LightningAbilityLevelIncrease),
                DamageElement.Earth => Whole(Attrib.EarthAbilityLevelIncrease),
                DamageElement.Poison => Whole(Attrib.PoisonAbilityLevelIncrease),
                _ => 0,
            };

        int Whole(Attrib attribute) => (int)hero.GetAttributeValue(attribute);
    }

    /// <summary>The damage of one hit: the hero's strength (at least a beginner's) times the ability's power and all bonuses.</summary>
    /// <param name="enchantment">The attribute by which the ability's own enchantment strengthens it.</param>
    /// <param name="hits">The number of hits that share a bonus for the whole ability.</param>
    protected float GetDamageAmount(float strength, Attrib enchantment, float hits = 1)
    {
        var power = 1 + player.GetAttributeValue(enchantment) + player.GetAttributeValue(Attrib.AbilityPowerIncrease);
        return MathF.Max(strength, LeastStrength) * (power * GetValue(0) + player.GetAttributeValue(Attrib.BonusAbilityPowerIncrease) / hits);
    }

    protected DamageData CreateDamage(float amount, DamageElement element, float radius) =>
        new()
        {
            amount = amount,
            damageElement = element,
            source = player,
            abilitySource = this,
            minimumRadius = radius,
            maximumRadius = radius,
        };

    /// <summary>Damage that also pushes its targets away from the hero.</summary>
    protected DamageData CreateDamage(float amount, DamageElement element, float radius, float knockbackY)
    {
        var damage = CreateDamage(amount, element, radius);
        (damage.knockBack, damage.knockbackY) = (true, knockbackY);
        return damage;
    }
}
