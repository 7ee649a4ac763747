namespace Emberway;

/// <summary>Lists, counts and single values. Lists named "GetAll" are copies that the caller may change.</summary>
public static partial class DefManager
{
    const int DefaultMaxLevel = 99;

    const int GearSlotsPerRow = 5;

    static List<NewsDef>? _sortedNews;

    /// <summary>99 until the first legendary reset, afterwards the level stored in the profile.</summary>
    public static int MaxLevel => PlatformManager.saveData?.playerData is { legendaryCount: > 0 } profile ? profile.legendaryMaxLevel : DefaultMaxLevel;

    public static int SkillPointsPerLevel => _skillPointsPerLevel;

    public static int GoldResetCostPerSkillPoint => _goldToResetPerSkillPoint;

    public static List<Ability_Def> GetAbilityDefs() => GetAllAbilityDefs();

    public static List<Ability_Def> GetAllAbilityDefs() => [.. _abilityDefs.Values];

    public static List<GearDef> GetAllGearDefs() => [.. _gearDefs.Values];

    public static List<ItemDef> GetAllItemDefs() => [.. _itemDefs.Values];

    public static List<StoreItemDef> GetAllStoreItems() => [.. _storeItemDefs.Values];

    public static List<BlessingDef> GetBlessingDefs() => [.. _blessingDefs.Values];

    public static List<ChestDef> GetAllChestDefs()
    {
        TryLoadChestDefs();
        return [.. _chestDataFile.chestDefs];
    }

    /// <summary>Always empty: relics stand in <see cref="AI_DefManager.relicsData"/>.</summary>
    public static List<Relic> GetAllRelicDefs() => [];

    public static List<CharacterHairDef> GetFreeHairDefs() => _characterHairDefs.FindAll(hair => !hair.mustBuy);

    /// <summary>Enabled gear of a type in its sort order. The list is shared: don't change it.</summary>
    public static List<GearDef> GetGearDefsOfType(GearType gearType) => _gearDefsByType.GetValueOrDefault(gearType) ?? [];

    public static List<PlayerPerkDef> GetAllPlayerPerkDefs() => _allPlayerPerkDefs;

    public static List<ColorDef> GetHairColors() => _hairColors;

    public static List<ColorDef> GetSkinColors() => _skinColors;

    public static List<ColorDef> GetFavouriteColors() => _favouriteColors;

    public static MailDef[] GetMailDefs() => _mailData.mailTemplates;

    public static int GetGearDefCount() => _gearDefs.Count;

    public static GlobalGearValues GetGlobalGearValues() => _gearValues;

    public static float GetMinimumAttackTime() => _gearValues.minWeaponAttackTime;

    public static bool IsAttributeStackable(Attrib toCheck) => _gearValues.IsAttributeStackable(toCheck);

    public static int GetMailRetentionDays() => _mailData.mailRetentionDays;

    public static int GetDefaultLure() => fishingDefFile.defaultLureDefId;

    public static float GetMinigameGemCostPerSecond() => miniGameDataFile.gemCostPerSecond;

    public static float GetChestGemCostPerSecond()
    {
        TryLoadChestDefs();
        return _chestDataFile.gemCostPerSecond;
    }

    /// <summary>The enabled abilities that a class can learn; null for a class without any.</summary>
    public static List<AvailableAbilityDef>? GetAbilitiesForClass(CharacterClass classDefId) =>
        _classAbilities
            .GetValueOrDefault((int)classDefId)
            ?.availableAbilities.Where(ability => !ability.disabled && !IsAbilityDisabled(ability.abilityDefId))
            .ToList();

    /// <summary>The news that were available at the first call, oldest first. The list is shared: don't change it.</summary>
    public static List<NewsDef> GetSortedAvailableNews()
    {
        if (_sortedNews is null)
        {
            _sortedNews = [.. newsDataFile.newsTemplates.Where(news => news.Available())];
            _sortedNews.Sort(NewsDataFile.SortNewsByDate);
        }
        return _sortedNews;
    }

    public static bool NewNews() => GetSortedAvailableNews().Exists(news => !Game.localDataInstance.HasSeenNewsItem(news.id));

    public static int GetMaxGearInventoryRows() => PlayerManager.MaxGearInventorySpace() / GearSlotsPerRow;

    public static int GetNumGearInventoryPages(int rowCount) => (GetMaxGearInventoryRows() + rowCount - 1) / rowCount;
}
