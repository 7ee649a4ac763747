namespace Emberway;

/// <summary>Records by id. An unknown id gives null; disabled records are only in the tables for them.</summary>
public static partial class DefManager
{
    public static GearDef? GetGearDef(int defId) => _gearDefs.GetValueOrDefault(defId);

    public static CharacterLevelDef? GetLevelDef(int level) => _levelDefs.GetValueOrDefault(level);

    public static Ability_Def? GetAbilityDef(int defId) => _abilityDefs.GetValueOrDefault(defId);

    public static GearPerkDef? GetGearPerkDef(int gearPerkId) => gearPerkDefs.GetValueOrDefault(gearPerkId);

    public static ItemDef? GetItemDef(int defId) => _itemDefs.GetValueOrDefault(defId);

    public static MonsterTierValues? GetMonsterValuesForTier(MonsterTier tier) => _monsterTierRewards.GetValueOrDefault(tier);

    public static PlayerPerkDef? GetPlayerPerkDef(int defId) => _playerPerkDefs.GetValueOrDefault(defId);

    public static SkillDef? GetSkillDef(int skill) => _skillDefs.GetValueOrDefault(skill);

    public static SkillTreeDef? GetSkillTree(CharacterClass characterClass) => _skillTreeDefs.GetValueOrDefault(characterClass);

    public static StatusEffectDef? GetStatusEffect(StatusEffectType type) => _statusEffects.GetValueOrDefault(type);

    public static PlayerAchievementDef? GetAchieveDef(int id) => achievementDefs.GetValueOrDefault(id);

    public static KeyItemDef? GetKeyItemDef(int id) => keyItemDefs.GetValueOrDefault(id);

    public static WalletDef? GetWalletDef(int id) => walletDefsLookup.GetValueOrDefault(id);

    public static ToolDef? GetToolDef(int id) => _toolDefs.GetValueOrDefault(id);

    public static BlessingDef? GetBlessingByDefId(int blessingId) => _blessingDefs.GetValueOrDefault(blessingId);

    public static GearInventoryRowDef? GetGearInventoryRowDef(int row) => _gearInventoryRowDefs.GetValueOrDefault(row);

    /// <summary>The modification of that id and type.</summary>
    public static T? GetToolModDef<T>(int defId)
        where T : ToolModDef => _toolModDefs.GetValueOrDefault(defId) as T;

    public static MerchantShopDef? GetMerchDef(int id)
    {
        if (merchantDefs is null)
            LoadMerchDefs();
        return merchantDefs!.GetValueOrDefault(id);
    }

    public static Attrib GetEquipAttributeForGearSubtype(GearSubtype subtype) => _gearSubtypeToEquipAttributeMap.GetValueOrDefault(subtype, Attrib.None);

    public static CharacterClassDef? GetCharacterDefForClass(CharacterClass classType) => _classDefs.GetValueOrDefault(classType);

    public static bool IsAbilityDisabled(int defId) => _disabledAbilities.ContainsKey(defId);

    public static bool IsCharacterClassDisabled(CharacterClass classType) => _disabledClassDefs.ContainsKey(classType);

    public static bool IsItemDisabled(int id) => _disabledItemDefs.ContainsKey(id);

    public static bool IsPlayerPerkDisabled(int defId) => disabledPlayerPerkDefs.ContainsKey(defId);

    public static bool IsAchieveDefDisabled(int id) => disabledAchievementDefs.ContainsKey(id);

    public static bool IsKeyItemDisabled(int id) => disabledKeyItemDefs.ContainsKey(id);

    public static bool IsToolDisabled(int defId) => _disabledToolDefs.ContainsKey(defId);

    public static bool IsBlessingDisabled(int blessingId) => _disabledBlessingDefs.ContainsKey(blessingId);

    public static MailDef? GetMailDefById(int mailDefId) => _mailData.GetMailDefById(mailDefId);

    public static MinigameDef? GetMiniGameDef(int id) => miniGameDataFile.GetDefById(id);

    public static DungeonDef? GetDungeonDef(DungeonId id) => dungeonsDefFile.GetDefById(id);

    public static RushDef? GetRushDef(RushId id)
    {
        if (rushDefFile is null)
            LoadRushDefs();
        return rushDefFile!.GetDefById(id);
    }

    public static FishNookDef? GetFishingNookDefById(int id) => fishingDefFile.GetFishingNookDefById(id);

    public static FishNookDef? GetFishingNookDefByAreaId(int areaId) => fishingDefFile.GetFishingNookDefByAreaId(areaId);

    public static FishDef? GetFishDefById(int id) => fishingDefFile.GetFishDefById(id);

    public static LureDef? GetLureDefById(int id) => fishingDefFile.GetLureDefById(id);

    public static RodUpgradeDef? GetRodUpgradeByKeyItem(KeyItemTypes item) => fishingDefFile.GetRodUpgradeByKeyItem(item);

    public static ChestDef? GetChestDef(int id)
    {
        TryLoadChestDefs();
        return _chestDataFile.GetChestDef(id);
    }

    public static ChestDistanceEventDef? GetChestDistanceEventDef(int id)
    {
        TryLoadChestDefs();
        return _chestDataFile.GetChestDistanceEventDef(id);
    }

    public static ChooseChestMinigameDef? GetChooseChestDef(int defId) => Array.Find(miniGameDataFile.chooseChestDefs, def => def.id == defId);

    /// <summary>Finds disabled relics too.</summary>
    public static Relic? GetRelicDef(int defId) => AI_DefManager.relicsData.relics.Find(relic => relic.id == defId);

    /// <summary>The ability that an area's first completion at a difficulty unlocks.</summary>
    public static Ability_Def? GetAbilityUnlock(MapModeDifficulty difficulty, int areaId) =>
        _abilityDefs.Values.FirstOrDefault(ability => ability.areaUnlockDifficulty == difficulty && ability.areaUnlockId == areaId);

    public static ToolDef? GetToolDefFromToolMod(int modDefId) => _toolDefs.Values.FirstOrDefault(tool => tool.modificationDefIds.Contains(modDefId));

    /// <summary>The first area with that id in the zones of the adventure map.</summary>
    public static MapZoneArea? GetMapZoneArea(int id) => Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas).FirstOrDefault(area => area.id == id);
}
