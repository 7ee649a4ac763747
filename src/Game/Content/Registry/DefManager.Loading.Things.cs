namespace Emberway;

/// <summary>Loads gear, items, tools, monster values and status effects.</summary>
public static partial class DefManager
{
    /// <summary>The hit areas of weapons, measured from the hero's sprites.</summary>
    const string DrawnColliders = "weaponColliders";

    static void PopulateGearSubtypeToEquipAttributesMap() =>
        _gearSubtypeToEquipAttributeMap = new()
        {
            [GearSubtype.Sword] = Attrib.EquipGearSwords,
            [GearSubtype.Staff] = Attrib.EquipGearStaff,
            [GearSubtype.Axe] = Attrib.EquipGearAxe,
            [GearSubtype.Dagger] = Attrib.EquipGearDagger,
            [GearSubtype.Spear] = Attrib.EquipGearSpear,
            [GearSubtype.Rod] = Attrib.EquipGearRod,
            [GearSubtype.Light] = Attrib.EquipGearLightArmor,
            [GearSubtype.Medium] = Attrib.EquipGearMediumArmor,
            [GearSubtype.Heavy] = Attrib.EquipGearHeavyArmor,
            [GearSubtype.Hair] = Attrib.EquipGearHair,
            [GearSubtype.Helmet] = Attrib.EquipGearHelmet,
            [GearSubtype.Accessory] = Attrib.EquipGearAccessory,
            [GearSubtype.GenericArmour] = Attrib.EquipGearGenericArmour,
            [GearSubtype.GenericHelmet] = Attrib.EquipGearGenericHelmet,
            [GearSubtype.GenericWeapon] = Attrib.EquipGearGenericWeapon,
            [GearSubtype.Unarmed] = Attrib.EquipGearUnarmed,
        };

    static void LoadGearDefs()
    {
        _gearValues = Need<GlobalGearValues>("GlobalGearValues");
        _gearValues.weaponColliders = [.. _gearValues.weaponColliders, .. LoadDataFile<GlobalGearValues>(DrawnColliders)?.weaponColliders ?? []];
        _gearValues.Initialize();

        AI_DefManager.gearDefDataFile = Need<GearDefDataFile>("GearDefDataFile");
        (_gearDefs, _) = Split(AI_DefManager.gearDefDataFile.gearDefs, gear => gear.id, gear => !gear.enabled, "GearDefDataFile.gearDefs");
        _gearDefsByType = _gearDefs.Values.GroupBy(gear => gear.type).ToDictionary(type => type.Key, type => type.OrderBy(gear => gear.sortOrder).ToList());
        gearPerkDefs = Need<GearPerkDefDataFile>("GearPerkDefs").gearPerkDefs.UniqueBy(perk => perk.id, "GearPerkDefs.gearPerkDefs");
    }

    static void LoadItemDefs()
    {
        itemDefDataFile = Need<ItemDefDataFile>("ItemDefs");
        (_itemDefs, _disabledItemDefs) = Split(itemDefDataFile.itemDefs, item => item.id, item => item.disabled, "ItemDefs.itemDefs");
    }

    static void LoadMonsterGlobalValues()
    {
        monsterGlobalDataFile = Need<MonstersGlobalDataFile>("MonsterGlobalValues");
        _monsterTierRewards = monsterGlobalDataFile.tierValues.UniqueBy(values => values.tier, "MonsterGlobalValues.tierValues");
        _monsterXpRewardConfig = monsterGlobalDataFile.xpRewardConfig;
        _monsterPositiveLevelModifiers = SortByDifference(monsterGlobalDataFile.positiveLevelModifiers);
        _monsterNegativeLevelModifiers = SortByDifference(monsterGlobalDataFile.negativeLevelModifiers);
    }

    static MonsterLevelModifiers[] SortByDifference(MonsterLevelModifiers[] modifiers)
    {
        Array.Sort(modifiers, (a, b) => a.levelDifference.CompareTo(b.levelDifference));
        return modifiers;
    }

    static void LoadStatusEffects()
    {
        var effects = Need<StatusEffectDataFile>("StatusEffectDefs").statusEffectDefs;
        foreach (var effect in effects)
            (effect.isPositive ? positiveStatusEffectTypes : negativeStatusEffectTypes).Add(effect.type);
        _statusEffects = effects.UniqueBy(effect => effect.type, "StatusEffectDefs.statusEffectDefs");
    }

    static void LoadToolDefs()
    {
        toolDataFile = Need<ToolDefsDataFile>("ToolDefs");
        foreach (var tool in toolDataFile.toolDefs)
            tool.Initialize();
        (_toolDefs, _disabledToolDefs) = Split(toolDataFile.toolDefs, tool => tool.id, tool => tool.disabled, "ToolDefs.toolDefs");

        _toolModDefs = [];
        PopulateToolModDefMap(toolDataFile.ancientUrnMods);
        PopulateToolModDefMap(toolDataFile.arcaneSpellbookMods);
        PopulateToolModDefMap(toolDataFile.boomerangMods);
        PopulateToolModDefMap(toolDataFile.magicBowMods);
        PopulateToolModDefMap(toolDataFile.megaHammerMods);
    }

    static void PopulateToolModDefMap<T>(T[] mods)
        where T : ToolModDef
    {
        foreach (var mod in mods)
            _toolModDefs.TryAdd(mod.id, mod);
    }
}
