namespace Emberway;

/// <summary>The damage that the monster deals to the hero.</summary>
public sealed partial class Monster
{
    float _currentAttackRadius;
    Vector2 _currentAttackOffset;
    int _currentMeleeAttackIndex;

    /// <summary>Reused for all hits of this monster.</summary>
    DamageData? currentDamage;

    public float GetDamageOutput(Player player) =>
        GetAttributeValue(Attrib.Damage)
        * (
            1
            + DefManager.GetMonsterDamageMultiplier(level - player.GetLevel())
            + GetAttributeValue(Attrib.BonusDamage)
            + GetAttributeValue(Attrib.DamageMod) / 100
        );

    public DamageData GetDamage()
    {
        var shadow = Player.GetStatusEffectValueOnActor(targetPlayer!, StatusEffectType.ShadowTouch, Attrib.Damage);
        var damage = currentDamage ??= new DamageData
        {
            knockBack = true,
            attackType = AttackType.Melee,
            source = this,
        };
        damage.amount = GetDamageOutput(targetPlayer!) * (1 + shadow / 100) * (1 - GetAttributeValue(Attrib.WeakenedDamagePercent) / 100);
        damage.damageElement = monsterDef.meleeDamageType;
        if (inSpecial)
            Charge(damage, monsterDef.specialData.damageMod, monsterDef.specialData.damageType);
        else if (currentAbility is { } ability)
            Charge(damage, ability.damageMult, ability.damageType);
        return damage;
    }

    static void Charge(DamageData damage, float factor, DamageElement element)
    {
        damage.amount *= factor;
        damage.damageElement = element;
    }

    public DamageData GetRangedDamage()
    {
        var ranged = monsterDef.rangedData;
        var amount = AtLevel(ranged.damageBase, ranged.damageGrowth) * (isElite ? EliteValues.ATK_Multiplier : 1);
        return new DamageData
        {
            attackType = AttackType.Ranged,
            damageElement = ranged.damageType,
            source = this,
            amount = amount,
        };
    }

    public float GetAbilityValue(int ability) =>
        (ability == 1 ? anims?.ability_1 : anims?.ability_0) is { } data ? AtLevel(data.valueBase, data.valueGrowth) : 0;

    /// <summary>True when the attack's circle touches the given circle.</summary>
    public bool WillDealDamage(Vector3 colliderCenter, float colliderRadius) =>
        Vector2.Distance(AttackPos.Vec2(), colliderCenter.Vec2()) <= _currentAttackRadius + colliderRadius;

    public bool WillDoMeleeDmgToPlayer()
    {
        if (!targetPlayer.Exists() || targetPlayer.IsSuperActive() && !targetPlayer.CanTakeDamageWhileInSuper())
            return false;
        return WillDealDamage(new Vector3(targetPlayer.ColliderCenter, 0), targetPlayer.Radius);
    }
}
