namespace Emberway;

/// <summary>Loads classes, abilities, skills, perks and what the player owns besides gear.</summary>
public static partial class DefManager
{
    static void LoadAbilityDefs()
    {
        AI_DefManager.Initialize(Game.defsByFilename!, Folder);
        abilityDataFile = Need<AbilityDefDataFile>("AbilityDefs");

        // Disabled abilities can't be learnt or given.
        (_abilityDefs, _disabledAbilities) = Split(
            AI_DefManager.abilityData.defs,
            def => def.id,
            def => !def.enabled || !BattleAbility.Ids.Contains(def.id),
            "AbilityDefsFile.defs"
        );
        foreach (var abilities in abilityDataFile.classAbilities)
            abilities.Initialize();
        _classAbilities = abilityDataFile.classAbilities.UniqueBy(abilities => abilities.classDefId, "AbilityDefs.classAbilities");
    }

    static void LoadCharacteClassDefs()
    {
        var classes = Need<CharacterClassDefDataFile>("CharacterClassDefs").characterClassDefs;
        (_classDefs, _disabledClassDefs) = Split(classes, def => def.id, def => def.disabled, "CharacterClassDefs.characterClassDefs");
        AI_DefManager.charLevelDataFile = Need<CharacterLevelDefs>("CharacterLevelDefs");
        _levelDefs = AI_DefManager.charLevelDataFile.characterLevelDefs.UniqueBy(def => def.level, "CharacterLevelDefs.characterLevelDefs");
    }

    static void LoadPlayerPerkDefs()
    {
        playerPerkDefFile = Need<PlayerPerkDefDataFile>("PlayerPerkDefs");
        (_playerPerkDefs, disabledPlayerPerkDefs) = Split(playerPerkDefFile.perkDefs, perk => perk.id, perk => perk.disable, "PlayerPerkDefs.perkDefs");
        _allPlayerPerkDefs = [.. _playerPerkDefs.Values];
        disabledStats = playerPerkDefFile.perkDefs.FirstBy(perk => perk.stat).ToDictionary(entry => entry.Key, entry => entry.Value.disable);
    }

    static void LoadSkillDefs()
    {
        var skills = Need<SkillDefs>("SkillDefs");
        _skillDefs = skills.skillDefs.UniqueBy(skill => skill.id, "SkillDefs.skillDefs");
        _skillPointsPerLevel = skills.skillPointsPerLevel;
        _goldToResetPerSkillPoint = skills.goldToResetPerSkillPoint;

        var trees = Need<SkillTreeDefDataFile>("SkillTreeDefs").skillTreeDefs;
        foreach (var tree in trees)
            tree.Initialize();
        _skillTreeDefs = trees.UniqueBy(tree => tree.classDefId, "SkillTreeDefs.skillTreeDefs");
    }

    static void LoadAchieveDefs()
    {
        var achievements = Need<PlayerAchievementFile>("AchieveDefs").defs;
        achievementDefs = achievements.Where(def => !def.disable).FirstBy(def => def.id);
        achievementDefList = [.. achievementDefs.Values];
        disabledAchievementDefs = achievements.Where(def => def.disable).FirstBy(def => def.id);
    }

    static void LoadKeyItemDefs()
    {
        var file = Need<KeyItemFile>("KeyItemDefs");
        var enabled = file.defs.Where(def => !def.disable).ToList();
        keyItemDefs = enabled.FirstBy(def => def.id);
        disabledKeyItemDefs = file.defs.Where(def => def.disable).ToList().UniqueBy(def => def.id, "KeyItemDefs.defs");
        keyItemCategories = enabled
            .Where(def => def.category != KeyItemCategory.Uncategorized)
            .GroupBy(def => def.category)
            .ToDictionary(category => category.Key, category => category.OrderBy(def => def.categoryPosition).ToList());
        walletDefsLookup = file.walletDefs.UniqueBy(wallet => wallet.keyItemId, "KeyItemDefs.walletDefs");
    }

    static void LoadGlobalPlayerDefs()
    {
        globalPlayerDataFile = Need<GlobalPlayerDataFile>("GlobalPlayerData");
        _gearInventoryRowDefs = globalPlayerDataFile.gearInventoryRows.Index().ToDictionary(row => row.Index, row => row.Item);
        _hairColors = [.. globalPlayerDataFile.hairColors];
        _skinColors = [.. globalPlayerDataFile.skinColors];
        _favouriteColors = [.. globalPlayerDataFile.favouriteColors];
        _characterHairDefs = [.. globalPlayerDataFile.characterHairStyles];
        _characterHairDefsLookup = _characterHairDefs.UniqueBy(hair => hair.id, "GlobalPlayerData.characterHairStyles");
    }
}
