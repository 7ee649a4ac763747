namespace Emberway;

/// <summary>The bonuses that the class gives to the hero's attributes.</summary>
public sealed partial class CharacterClassInst
{
    public void ApplyClassAttributes(Attributes attributes, int level)
    {
        foreach (var own in DefManager.GetCharacterDefForClass(classDefId)?.attributes ?? [])
            attributes.AddToAttribute(own.attribute, own.baseValue + own.growthValue * (level - 1));
    }

    public void ApplySkillAttributeModifiers(Attributes attributes)
    {
        foreach (var skill in _skillInstances.Values.Where(skill => skill.level > 0))
            skill.ApplyAttributeModifiers(attributes);
    }

    /// <summary>The collections of gear and abilities each have their own milestones.</summary>
    public void ApplyGenericMilestoneAttributeModifiers(Attributes attributes)
    {
        AddHighestBonuses(DefManager.globalPlayerDataFile.gearMilestones, PlayerManager.GearPowerLevel, attributes);
        AddHighestBonuses(DefManager.globalPlayerDataFile.abilityMilestones, PlayerManager.AbilityPowerLevel, attributes);
    }

    /// <summary>Milestones don't add up: each attribute gets only the highest bonus of all reached milestones.</summary>
    public static void AddHighestBonuses(List<GenericMilestone> defs, int currentLevel, Attributes attributes)
    {
        var best = new Dictionary<Attrib, float>();
        foreach (var bonus in defs.TakeWhile(milestone => milestone.requirement <= currentLevel).SelectMany(milestone => milestone.bonuses))
            best[bonus.attribute] = MathF.Max(bonus.amount, best.GetValueOrDefault(bonus.attribute, bonus.amount));
        foreach (var (attribute, amount) in best)
            AddBonus(attributes, attribute, amount);
    }

    public void ApplyRelicAttributeModifiers(Attributes attributes)
    {
        foreach (var relic in relicInstances.Values)
        {
            if (DefManager.GetRelicDef(relic.defId) is { } def)
                AddBonus(attributes, def.attrib, def.value * relic.level);
        }
    }

    /// <summary>Only enchantments of equipped abilities count.</summary>
    public void ApplyAbilityEnchantmentAttributeModifiers(Attributes attributes)
    {
        foreach (var slot in GetEquipSlotsOfType(EquipSlotType.Ability))
        {
            foreach (var enchantment in GetAbilityInstance((int)slot.defId)?.enchantments ?? [])
                ApplyEnchantment(enchantment, attributes);
        }
    }

    static void ApplyEnchantment(EnchantmentInst enchantment, Attributes attributes)
    {
        foreach (var value in AI_DefManager.abilityEnchantmentData.GetDefOfId(enchantment.id)?.values ?? [])
        {
            if (value.baseVal > 0)
                AddBonus(attributes, value.attrib, value.baseVal + value.growthVal * (enchantment.level - 1));
        }
    }

    public void ApplyPerkAttributeModifiers(Attributes attributes)
    {
        foreach (var perk in PlayerManager.PlayerPerks())
        {
            if (perk is { active: true, perkDef: { effectAttribute: not Attrib.None } def })
                attributes.AddToAttribute(def.effectAttribute, def.effectAmount);
        }
    }

    static void AddBonus(Attributes attributes, Attrib attribute, float value)
    {
        if (attribute != Attrib.None)
            attributes.AddRawBonus(new RawAttributeBonus(attribute, value, 0, false));
    }
}
