/*
 * Builds the hero's attribute set from scratch out of his class, gear, skills, blessings, running
 * effects and run bonuses. RefreshAttributes replaces the live set and carries current health and
 * ability points over, while GetPlayerAttributesWithOtherGear uses the same Build for a comparison
 * and leaves the live set alone. Whatever must survive a refresh has to be reapplied in Build or
 * CarryOver, because a value written only to the live set is lost with it.
 */
namespace Emberway;

/// <summary>The hero's attributes and their sources.</summary>
public sealed partial class Player
{
    public const float DEFAULT_CRITICAL_DAMAGE = 1.25f;

    /// <summary>A refresh replaces this object: don't store it.</summary>
    public Attributes attributes = new();

    /// <summary>The gear at the last refresh.</summary>
    public List<GearInstance> equippedGear = [];

    /// <summary>
    /// Kept outside the attribute set so that each Build can add them again.
    /// </summary>
    readonly List<RawAttributeBonus> runBonuses = [];
    List<RawAttributeBonus> derived = [];

    public override Attributes GetAttributes() => attributes;

    /// <summary>
    /// Calculates all attributes again. Health and ability points stay as far as the new maxima allow, and so do the bonuses from status effects,
    /// abilities and the super form.
    /// </summary>
    public Attributes RefreshAttributes()
    {
        // A maximum of 0 means that the set was never filled. It must be read before the set is
        // replaced.
        var isNew = GetMaxHP() == 0;
        // Current health and points live in the old set as base values, so they are saved before
        // it goes.
        var (health, points) = (GetCurrentHP(), GetCurrentAP());
        equippedGear = _classInst?.GetEquippedGear() ?? [];
        attributes = Build(equippedGear, out derived);
        CarryOver(attributes, health, points);
        RefreshRatios();
        // On the first fill there was no health to carry over, so he starts with full values.
        if (isNew)
            ResetHPAndAP();
        return attributes;
    }

    /// <summary>The attributes with that piece in place of the equipped one.</summary>
    public Attributes GetPlayerAttributesWithOtherGear(GearInstance other)
    {
        if (_classInst is null)
            return new Attributes();
        var type = other.GetEquipSlotType();
        // Only the first slot of the piece's type is swapped; a second slot of that type keeps its
        // own piece. Empty slots give null, which OfType drops below.
        var worn = _classInst
            .GetGearSlots()
            .Select(slot => slot.slotType == type && slot.slotIndex == 0 ? other : CharacterClassInst.GetGearForDefId(slot.defId));
        var set = Build([.. worn.OfType<GearInstance>()], out _);
        CarryOver(set, GetCurrentHP(), GetCurrentAP());
        return set;
    }

    static void CarryOver(Attributes set, float health, float points)
    {
        // Health 80 under a new maximum of 60 becomes 60, but under 100 it stays 80: a higher
        // maximum doesn't heal.
        set.SetBaseValue(Attrib.CurrentHealth, MathF.Min(health, set.GetAttributeValue(Attrib.Health)));
        set.SetBaseValue(Attrib.CurrentAP, MathF.Min(points, set.GetAttributeValue(Attrib.AbilityPoints)));
    }

    Attributes Build(List<GearInstance> gear, out List<RawAttributeBonus> derivedValues)
    {
        var set = new Attributes();
        derivedValues = [];
        if (_classInst is null)
            return set;
        SetDefaultAttributeValues(set);
        // Uses GetLevel, so an area's level limit also lowers what the class gives.
        _classInst.ApplyClassAttributes(set, GetLevel());
        foreach (var piece in gear)
        {
            piece.RefreshAttribs();
            piece.ApplyAttributes(set);
        }
        _classInst.ApplySkillAttributeModifiers(set);
        _classInst.ApplyGenericMilestoneAttributeModifiers(set);
        _classInst.ApplyRelicAttributeModifiers(set);
        _classInst.ApplyAbilityEnchantmentAttributeModifiers(set);
        _classInst.ApplyPerkAttributeModifiers(set);
        BlessingManager.ApplyTo(set);
        ApplyRunningEffects(set);
        // Derived values, attack and damage per second come last, because they are worked out from
        // the set with all the bonuses above in it.
        Derive(set, derivedValues);
        SetAttackAndDpsValues(set, gear.Find(piece => piece.GetEquipSlotType() == EquipSlotType.Weapon));
        return set;
    }

    public static void SetDefaultAttributeValues(Attributes set)
    {
        set.SetBaseValue(Attrib.CriticalDamage, DEFAULT_CRITICAL_DAMAGE);
        set.SetBaseValue(Attrib.SuperChargeRate, Game.Def.superAbilityDefs.chargeRate);
        set.SetBaseValue(Attrib.SuperDepleateRate, Game.Def.superAbilityDefs.depleteRate);
    }

    void ApplyRunningEffects(Attributes set)
    {
        foreach (var effect in GetAllStatusEffects().Values.SelectMany(ofType => ofType))
            effect.AddAttributeModifiers(set);
        foreach (var ability in _abilities)
        {
            // An ability that is equipped but not active gives nothing here.
            if (ability is { isActive: true })
                ability.ApplyActiveAttributeModifiers(set);
        }
        foreach (var bonus in runBonuses)
            set.AddRawBonus(bonus);
        // Stands after the bonuses because it reads ElementalExclusivityBonus from the same set.
        set.SetBaseValue(Attrib.EvaluatedElementalExlusivityBonus, ElementalExclusivity(set));
    }

    /// <summary>A bonus of a super form: unlike a bonus on the attribute set, it survives a refresh.</summary>
    public void AddRunBonus(RawAttributeBonus bonus)
    {
        // The list serves the next Build and the live set gives the effect at once. RemoveRunBonus
        // has to undo both, or the bonus would return with the next refresh.
        runBonuses.Add(bonus);
        attributes.AddRawBonus(bonus);
    }

    public void RemoveRunBonus(RawAttributeBonus bonus)
    {
        runBonuses.Remove(bonus);
        attributes.RemoveRawBonus(bonus);
    }

    /// <summary>A bonus for heroes who use only fire, ice and lightning.</summary>
    public void CheckElementalExclusivity() => attributes.SetBaseValue(Attrib.EvaluatedElementalExlusivityBonus, ElementalExclusivity(attributes));

    float ElementalExclusivity(Attributes set)
    {
        // Slots that are empty or hold an unknown ability don't spoil the bonus, so a hero without
        // abilities gets it as well. One ability of another element brings it to 0, as does having
        // no class.
        var elemental = _classInst
            ?.GetEquipSlotsOfType(EquipSlotType.Ability)
            .All(slot =>
                DefManager.GetAbilityDef((int)slot.defId) is not { } ability
                || ability.element is DamageElement.Fire or DamageElement.Ice or DamageElement.Lightning
            );
        return elemental == true ? set.GetAttributeValue(Attrib.ElementalExclusivityBonus) : 0;
    }
}
