namespace Emberway;

/// <summary>Loads the files in their order.</summary>
public static partial class DefManager
{
    static readonly (string Name, Action Load)[] steps =
    [
        ("PopulateGearSubtype...", PopulateGearSubtypeToEquipAttributesMap),
        (nameof(LoadAbilityDefs), LoadAbilityDefs),
        (nameof(LoadCharacteClassDefs), LoadCharacteClassDefs),
        (nameof(LoadGearDefs), LoadGearDefs),
        (nameof(LoadItemDefs), LoadItemDefs),
        (nameof(LoadMonsterGlobalValues), LoadMonsterGlobalValues),
        (nameof(LoadPlayerPerkDefs), LoadPlayerPerkDefs),
        (nameof(LoadSkillDefs), LoadSkillDefs),
        (nameof(LoadStatusEffects), LoadStatusEffects),
        (nameof(LoadStoreItemDefs), LoadStoreItemDefs),
        (nameof(LoadToolDefs), LoadToolDefs),
        (nameof(LoadAchieveDefs), LoadAchieveDefs),
        (nameof(LoadKeyItemDefs), LoadKeyItemDefs),
        (nameof(LoadGlobalPlayerDefs), LoadGlobalPlayerDefs),
        (nameof(LoadMerchDefs), LoadMerchDefs),
        (nameof(LoadMailData), LoadMailData),
        (nameof(LoadBlessingData), LoadBlessingData),
        (nameof(LoadIAPShopData), LoadIAPShopData),
        (nameof(LoadMiniGameDefs), LoadMiniGameDefs),
        (nameof(LoadDungeonDefs), LoadDungeonDefs),
        (nameof(LoadRushDefs), LoadRushDefs),
        (nameof(LoadMapMode), LoadMapMode),
        (nameof(LoadFishingDefs), LoadFishingDefs),
        (nameof(LoadChestDefs), LoadChestDefs),
        (nameof(LoadRuzadoDef), LoadRuzadoDef),
        (nameof(LoadNewsDefs), LoadNewsDefs),
        (nameof(EmberprintBonusDefs), () => Game.emberBonuses = Need<EmberprintBonusDefs>("EmberprintBonusDefs")),
        (nameof(BonusEventsDataFile), LoadBonusEvents),
    ];

    public static void LoadMerchDefs()
    {
        merchantDefs = [];
        merchantDefFile = Need<MerchantShopFile>("MerchantDefs");
        merchantDefs = merchantDefFile.defs.UniqueBy(shop => shop.id, "MerchantDefs.defs");
    }

    public static void LoadRushDefs() => rushDefFile = Need<RushDefsFile>("RushDefs");

    public static void LoadMapMode() => mapModeFile = Need<MapModeFile>("MapMode");

    public static void LoadNewsDefs() => newsDataFile = Need<NewsDataFile>("NewsDefs");

    public static void TryLoadChestDefs()
    {
        if (_chestDataFile is null)
            LoadChestDefs();
    }

    static void LoadMailData() => _mailData = Need<MailDataFile>("MailDefs");

    static void LoadMiniGameDefs() => miniGameDataFile = Need<MinigameDataFile>("MinigameDefs");

    static void LoadDungeonDefs() => dungeonsDefFile = Need<DungeonDefsFile>("DungeonDefs");

    static void LoadFishingDefs() => fishingDefFile = Need<FishingDefsFile>("FishingDefs");

    static void LoadStoreItemDefs() =>
        _storeItemDefs = Need<StoreItemsDataFile>("StoreItemDefs").storeItemDefs.UniqueBy(entry => entry.id, "StoreItemDefs.storeItemDefs");

    static void LoadChestDefs()
    {
        _chestDataFile = Need<ChestsDataFile>("ChestDefs");
        _chestDataFile.Initialize();
    }

    static void LoadRuzadoDef()
    {
        ruzadoDefFile = Need<RuzadoDefDataFile>("RuzadoDefs");
        ruzadoDefFile.Initialize();
    }

    static void LoadIAPShopData()
    {
        iapShopData = Need<IAPShopDataFile>("IAPShopDefs");
        iapShopData.Initialize();
    }

    static void LoadBonusEvents()
    {
        Game.bonusEvents = Need<BonusEventsDataFile>("BonusEventDefs");
        Game.bonusEvents.Init();
    }

    static void LoadBlessingData()
    {
        _blessingData = Need<BlessingDataFile>("BlessingDefs");
        (_blessingDefs, _disabledBlessingDefs) = Split(
            _blessingData.blessings,
            blessing => blessing.id,
            blessing => blessing.disabled,
            "BlessingDefs.blessings"
        );
    }

    /// <summary>Separates the enabled records from the disabled ones.</summary>
    static (Dictionary<K, V> On, Dictionary<K, V> Off) Split<K, V>(IReadOnlyList<V> records, Func<V, K> key, Func<V, bool> off, string file)
        where K : notnull
    {
        records.UniqueBy(key, file);
        return (records.Where(record => !off(record)).ToDictionary(key), records.Where(off).ToDictionary(key));
    }
}
