namespace Emberway;

/// <summary>Hits of the weapon on monsters.</summary>
public sealed partial class Player
{
    const float PushOfWeapon = 0.1f;
    const float LightJolt = 0.04f;
    const float HardJolt = 0.08f;

    /// <summary>Returns true when the monster was hit or missed, so that this swing needn't test it again.</summary>
    /// <param name="onFinalDamage">Called with the packet, whether it caused damage or not.</param>
    public bool WeaponDamageMonster(Monster m, Action<DamageData>? onFinalDamage = null)
    {
        var blow = new DamageData
        {
            attackType = AttackType.Melee,
            source = this,
            fromPlayerWeapon = true,
            instantKill = RollInstantKill(m),
            knockbackY = (1 + (curAttackChainPhase?.knockbackMultiplier ?? 0) / 100) * GetModifiedKnockbackForce(PushOfWeapon),
        };
        blow.playInstantKOEffect = blow.instantKill;
        SetAmount(blow, m);
        if (!blow.instantKill && Misses(m))
        {
            if (!ActorFactory.IsHeaped)
                Game.CreateCrowdLabel(m.Position, Game.TEXT("ui_battle_missed"), UIInGameLabelType.Missed);
            return true;
        }
        var taken = m.TakeDamage(blow, null);
        onFinalDamage?.Invoke(blow);
        if (!taken)
            return false;
        CameraController.Jolt(blow.isCriticalHit || !m.IsAlive() ? HardJolt : LightJolt);
        if (blow.fromPlayerWeapon)
            FollowUp(blow, m);
        return true;
    }

    bool RollInstantKill(Monster m)
    {
        if (
            _instantKillTimer > 0
            || m.monsterDef.rarity != MonsterRarity.Basic
            || !Utils.Random.PassesRandomRoll((int)GetAttributeValue(Attrib.StandardEnemyInstantKillChance))
        )
            return false;
        _instantKillTimer = Game.Def.instantKillPerkTimer;
        return true;
    }

    void SetAmount(DamageData blow, Monster m)
    {
        var element = Weapon_GearWeapon.GearDef?.attackElement ?? DamageElement.Physical;
        var amount = UsesMagicDamage(element) ? GetMATK() : GetATK();
        if (curAttackChainPhase is { } phase)
            amount = (phase.damageMultiplier > 0 ? GetAttributeValue(Attrib.AttackChainBonusDamage) : 0) + amount * (1 + ChainBonus(phase) / 100);
        if (m.CurrentHPRatio >= GetAttributeValue(Attrib.BonusDamageHPThreshold))
            amount += MathF.Max(0, GetAttributeValue(Attrib.BonusDamageHPAmount));
        amount += MathF.Max(0, GetAttributeValue(Attrib.BonusWeaponPowerIncrease));
        blow.isCriticalHit = Utils.Random.PassesRandomRoll(GetCriticalChance(m));
        if (blow.isCriticalHit && element == DamageElement.Physical)
            ApplyCritDamageAmount(element, ref amount);
        else if (blow.isCriticalHit)
            amount *= GetAttributeValue(Attrib.CriticalDamage);
        if (m.HasStatusEffect(StatusEffectType.Frost))
            amount += GetAttributeValue(Attrib.FrostbiteBonusDamage);
        var enchanted = element == DamageElement.Physical && (HasAttribVal(Attrib.MagicDamageWeapon) || HasStatusEffect(StatusEffectType.Enchant));
        (blow.amount, blow.damageElement) = (amount, enchanted ? DamageElement.Magical : element);
    }

    /// <summary>In percent.</summary>
    float ChainBonus(AttackChainPhase phase) =>
        phase.damageMultiplier + (phase.dmgMultiplierIncreasedBySkill ? GetAttributeValue(Attrib.AttackChainPowerMultiplier) * 100 : 0);

    /// <summary>Invisible monsters can't be hit.</summary>
    bool Misses(Monster m)
    {
        if (GetAttributeValue(Attrib.WeaponCantMiss) != 0)
            return false;
        var dodge = (int)m.GetAttributeValue(Attrib.DodgeChance);
        if (m.monsterDef.type == MonsterType.Slime)
            dodge -= (int)GetAttributeValue(Attrib.SlimeDodgeChanceDecrease);
        return m.invisible || Utils.Random.PassesRandomRoll(dodge);
    }

    void FollowUp(DamageData blow, Monster m)
    {
        OnHitEffects(blow, m);
        if (!blow.fromPlayerWeapon)
            return;
        if (Utils.Random.PassesRandomRoll(GetAttributeValue(Attrib.OverchargeChance) * 100) && GetSkill(SkillDef.OVERCHARGE_DEF_ID) is { } overcharge)
            AddStatusEffect(new StatusEffect(StatusEffectType.Overcharge, this, overcharge.level));
        if (m.GetFirstStatusEffectOfType(StatusEffectType.Drain)?.GetAttributeValue(Attrib.OnMeleeDamageHPGainPercent) is > 0 and var drained)
            HealHP(drained / 100 * GetMaxHP(), true);
        if (Utils.Random.PassesRandomRoll(GetAttributeValue(Attrib.DrainChance) * 100))
            m.AddStatusEffect(new StatusEffect(StatusEffectType.Drain, this, 1));
    }

    /// <summary>The damage that some bosses react to, including all bonuses of the current fight.</summary>
    public float GetFinalWeaponDamage(Monster m) => GetDamage(attributes, WeaponInst, this) * (1 + GetInGameDamageModifiers(m) / 100);

    public float GetModifiedKnockbackForce(float knockback) => knockback * (1 + GetAttributeValue(Attrib.KnockbackIncrease) / 100);
}
