namespace Emberway;

/// <summary>The hero's damage and attack speed, before the target's defence.</summary>
public sealed partial class Player
{
    const float LeastAttackTime = 0.05f;
    const float HalfHealth = 0.5f;

    public GearInstance? WeaponInst => _classInst?.GetWeapon();

    /// <summary>The duration of a plain swing in seconds; 0 without a weapon.</summary>
    public static float GetAttackTime(Attributes ret, GearInstance? weaponInst) =>
        weaponInst is null ? 0 : Hastened(ret, DefManager.GetGlobalGearValues().GetWeaponSubtypeStats(weaponInst.GearDef.subtype)?.attackRate ?? 0);

    /// <summary>The duration in seconds of a chain's swing whose clip has a fixed length.</summary>
    public static float GetAttackChainTime(Attributes ret, float baseAnimTime) => Hastened(ret, baseAnimTime);

    static float Hastened(Attributes set, float time)
    {
        var dexterity = MathF.Min(set.GetAttributeValue(Attrib.Dexterity), Game.Def.dexMaxAttributeAmount);
        var decrease = set.GetAttributeValue(Attrib.AttackTimeDecrease) + dexterity * Game.Def.dexAttackSpeedFactor;
        if (Game.player.Exists() && Game.player.isCriticalHealth)
            decrease *= 1 + set.GetAttributeValue(Attrib.PPNotDeadYetATKSpeedIncrease) / 100;
        return MathF.Max(time * (1 - decrease / 100), MathF.Max(DefManager.GetMinimumAttackTime(), LeastAttackTime));
    }

    /// <summary>The values by which menus compare weapons, for the given attributes and weapon.</summary>
    public void SetAttackAndDpsValues(Attributes ret, GearInstance? weaponInst)
    {
        var time = GetAttackTime(ret, weaponInst);
        ret.SetBaseValue(Attrib.AttackSpeed, time);
        if (weaponInst is not null)
            ret.SetBaseValue(Attrib.DPS, (UsesMagicDamage(weaponInst.GearDef.attackElement) ? GetMATK(ret, weaponInst) : GetATK(ret, weaponInst)) / time);
    }

    /// <summary>The hero's damage per second with that weapon.</summary>
    public float GetDPSWith(GearInstance weapon) => GetPlayerAttributesWithOtherGear(weapon).GetAttributeValue(Attrib.DPS);

    public float GetATK() => GetATK(attributes, WeaponInst);

    float GetATK(Attributes set, GearInstance? weapon) => GetDamage(set, weapon, this) * (1 + set.GetAttributeValue(Attrib.DamageMod) / 100);

    public float GetMATK() => GetMATK(attributes, WeaponInst);

    static float GetMATK(Attributes set, GearInstance? weapon) =>
        GetMATK(
            set,
            weapon?.GearDef.subtype switch
            {
                GearSubtype.Staff => Attrib.StaffMATKIncrease,
                GearSubtype.Dagger => Attrib.DaggerATKIncrease,
                _ => Attrib.None,
            }
        );

    public float GetWeaponMATK() => GetMATK(attributes, WeaponInst?.GearDef.subtype == GearSubtype.Staff ? Attrib.StaffMATKIncrease : Attrib.None);

    static float GetMATK(Attributes set, Attrib ofWeapon)
    {
        var bonus = ofWeapon == Attrib.None ? 0 : set.GetAttributeValue(ofWeapon);
        return (1 + set.GetAttributeValue(Attrib.DamageMod) / 100) * (set.GetAttributeValue(Attrib.MagicDamage) + bonus);
    }

    /// <summary>Physical damage, poison and bleeding use the physical attack, all other elements the magic attack.</summary>
    public static bool UsesMagicDamage(DamageElement attackElement) =>
        attackElement is not (DamageElement.Physical or DamageElement.Poison or DamageElement.Bleed);

    /// <summary>The damage of a weapon with the given attributes.</summary>
    public static float GetDamage(Attributes attribute, GearInstance? weapon, Player? player)
    {
        var flat = Value(Attrib.Damage) + Value(Attrib.CurrentAP) * Value(Attrib.ApToAttackIncrease) + Value(Attrib.BonusDamage);
        flat += weapon?.GearDef.subtype switch
        {
            GearSubtype.Sword => Value(Attrib.SwordATKIncrease),
            GearSubtype.Dagger => Value(Attrib.DaggerATKIncrease),
            _ => 0,
        };
        var percent = GetWeaponMasteryMultiplier(attribute, weapon?.GearDef);
        if (player.Exists())
        {
            if (player._hpRatio > HalfHealth)
                flat += Value(Attrib.PendulumATK);
            if (player.isFullHealth)
                percent += Value(Attrib.CrestStrikeBonusAttackDmg);
            if (player.isCriticalHealth)
                percent += Value(Attrib.PPToTheDeathCriticalHPATKIncrease);
            percent += GetStatusEffectValueOnActor(player, StatusEffectType.Ragnarok, Attrib.Damage);
        }
        return (1 + percent / 100) * flat * (1 - Value(Attrib.WeakenedDamagePercent) / 100);

        float Value(Attrib name) => attribute.GetAttributeValue(name);
    }

    /// <summary>The bonus of skills for that type of weapon, in percent.</summary>
    public static float GetWeaponMasteryMultiplier(Attributes attributes, GearDef? weaponDef) =>
        weaponDef?.subtype switch
        {
            GearSubtype.Sword => attributes.GetAttributeValue(Attrib.SwordMeleeDamageIncrease),
            GearSubtype.Staff => attributes.GetAttributeValue(Attrib.StaffMeleeDamageIncrease),
            GearSubtype.Axe => attributes.GetAttributeValue(Attrib.AxeMeleeDamageIncrease),
            GearSubtype.Dagger => attributes.GetAttributeValue(Attrib.DaggerMeleeDamageIncrease),
            GearSubtype.Spear => attributes.GetAttributeValue(Attrib.SpearMeleeDamageIncrease),
            GearSubtype.Rod => attributes.GetAttributeValue(Attrib.RodMeleeDamageIncrease),
            _ => 0,
        };

    /// <summary>The sum over all effects of that type on the actor.</summary>
    public static float GetStatusEffectValueOnActor(Actor actor, StatusEffectType type, Attrib attrib)
    {
        var sum = 0f;
        foreach (var effect in actor.GetStatusEffectsOfType(type))
            sum += effect.GetAttributeValue(attrib);
        return sum;
    }
}
