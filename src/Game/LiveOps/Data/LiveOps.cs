namespace Emberway;

/// <summary>
/// The latest data from the server: multipliers, news, the daily login and the raid. It is kept in the profile for days without a connection.
/// </summary>
public sealed class LiveOps
{
    public GlobalSettings? globalSettings;
    public NewUpdateReward? newUpdateReward;
    public DailyLoginBonus? dailyLoginBonus;
    public Raid? raid;
    public List<NewsPost> newsPosts = [];
    public List<TimedSettings> timedSettings = [];

    /// <summary>Replaces the stored data by the server's latest. Only called in the hub, so that nothing changes during a run.</summary>
    public static void SetLiveOpsInstance(LiveOps record)
    {
        if (PlatformManager.saveData is not { } save)
            return;
        LiveOpsRepair.Mend(record);
        // The unpaid rewards of the old raid can only be calculated while its data exists.
        if (record.raid is { } next && MapRaids.IsNew(next))
            MapRaids.RewardUncollected();
        save.playerData.liveOpsInst = record;
        if (record.raid is { } raid)
            MapRaids.InitRaid(raid);
        PlayerManager.SavePlayerData(toCloud: false);
        CmpTopInfo.RefreshAll();
    }

    /// <summary>Returns a copy with another raid.</summary>
    public LiveOps With(Raid other)
    {
        var copy = (LiveOps)MemberwiseClone();
        copy.raid = other;
        return copy;
    }

    /// <summary>The current data; null before the server's first reply.</summary>
    public static LiveOps? inst => PlatformManager.saveData?.playerData.liveOpsInst;

    public static bool RaidActive => inst?.raid is { timeSpan.IsActive: true };

    public static bool OfferWallSaleOn => inst?.globalSettings is { offerwallSaleTime.IsActive: true };

    /// <summary>The value from the last active entry that sets it; 0 when there is none.</summary>
    public static float GetTimedSetting(TimedSettings.SettingType kind) =>
        inst?.timedSettings?.FindLast(entry => entry.enabled && entry.timeSpan.IsActive && entry.Sets(kind))?.Get(kind) ?? 0;

    public IEnumerable<LiveOpsTable> Tables =>
        ((LiveOpsTable?[])[globalSettings, newUpdateReward, dailyLoginBonus, raid, .. newsPosts, .. timedSettings]).OfType<LiveOpsTable>();

    public sealed class DailyLoginBonus : LiveOpsTable
    {
        /// <summary>One reward per day; after the last one the series starts again.</summary>
        public List<RewardDef> rewards =
        [
            new() { rewardType = RewardType.Gold, amount = 1250 },
            new() { rewardType = RewardType.Gems, amount = 5 },
            new() { rewardType = RewardType.HealthPotion, amount = 2 },
            new()
            {
                rewardType = RewardType.Relic,
                defId = 1,
                amount = 1,
            },
            new() { rewardType = RewardType.Gold, amount = 4500 },
            new()
            {
                rewardType = RewardType.Relic,
                defId = 8,
                amount = 1,
            },
            new() { rewardType = RewardType.Gems, amount = 15 },
        ];

        public List<CumulativeReward> cumulativeRewards =
        [
            new()
            {
                requiredDays = 14,
                reward = new() { rewardType = RewardType.Gold, amount = 25000 },
            },
            new()
            {
                requiredDays = 21,
                reward = new() { rewardType = RewardType.Gold, amount = 60000 },
            },
            new()
            {
                requiredDays = 30,
                reward = new() { rewardType = RewardType.Gold, amount = 125000 },
            },
        ];

        public override string ToString() => $"{base.ToString()} REWARDS:{rewards.Count}";

        public sealed class CumulativeReward
        {
            public int requiredDays;
            public RewardDef? reward;
        }
    }

    /// <summary>Multipliers of 0 have no effect.</summary>
    public sealed class GlobalSettings : LiveOpsTable
    {
        public GamePromoDef gamePromoDef = new();
        public int dailyAdRevives;
        public int dailyBoosts = 1;
        public float monsterXPMult;
        public float goldMult;
        public float energyCostMult;
        public float energyRegenTime = 300;
        public float enemyDamageMult;
        public float playerDamageMult;
        public int newPlayerEnergyAmount = 25;
        public ServerTimeSpan offerwallSaleTime = new();

        /// <summary>Copies today's values into the definitions; values of 0 have no effect.</summary>
        public void Apply()
        {
            if (dailyAdRevives > 0)
                DefManager.iapShopData.dailyAdRevives = dailyAdRevives;
            if (dailyBoosts > 0)
                DefManager.iapShopData.dailyFreeBoosts = dailyBoosts;
            if (energyRegenTime > 0)
                DefManager.mapModeFile.energyRegenTime = (int)energyRegenTime;
        }
    }

    public sealed class NewUpdateReward : LiveOpsTable
    {
        public int buildNumber;
        public List<LocalizedText> text = [];
        public List<RewardDef> rewards = [];

        public override string ToString() => $"{base.ToString()} BUILD#:{buildNumber} VRSN:{requiredVersion}";
    }

    public sealed class NewsPost : LiveOpsTable
    {
        const int LowestLevel = 5;

        public bool showTimeLeft;
        public bool forceShow;
        public ServerTimeSpan timeSpan = new();
        public List<LocalizedText> text =
        [
            .. Enum.GetValues<LocalizedLanguage>()
                .Where(language => language is not (LocalizedLanguage.Chinese or LocalizedLanguage.Count))
                .Select(language => new LocalizedText { language = language }),
        ];
        public List<LocalizedLink> links = [];
        public List<RewardDef> rewards = [];

        /// <summary>For news from the built-in calendar: the key of a text that contains {NAME}. <see cref="text"/> is empty then.</summary>
        public string titleToken = "";

        public string bodyToken = "";
        public string nameToken = "";

        public bool IsCurrent => enabled && timeSpan.IsActive && MeetsVersionRequirements();

        public bool HasGifts => rewards.Count > 0 && !NewsGifts.AreTaken(id);

        LocalizedText? InPlayersLanguage => text.Find(version => version.language == Game.gameSettings.selectedLanguage);

        /// <summary>Empty when there is no text in the player's language.</summary>
        public string Title => titleToken == "" ? InPlayersLanguage?.title ?? "" : Fill(titleToken);

        public string Body => bodyToken == "" ? InPlayersLanguage?.body ?? "" : Fill(bodyToken);

        string Fill(string token) => Game.TEXT(token).Replace("{NAME}", nameToken == "" ? "" : Game.TEXT(nameToken));

        /// <summary>New players don't see any news.</summary>
        public static bool MeetsLevelRequirement() => PlayerManager.PlayerLevel >= LowestLevel;

        public bool MeetsVersionRequirements() => BuildVersion.VERSION.VersionGreaterEqual(requiredVersion);

        protected override ServerTimeSpan Span => timeSpan;

        public override string ToString() => $"{base.ToString()} VRSN:{requiredVersion} REWARDS:{rewards.Count} {TimeText}";
    }

    public sealed class Raid : LiveOpsTable
    {
        public int raidId;
        public string raidBGSprite = "Events/event_1";
        public string raidTabIcon = "";

        /// <summary>The start time, as text, identifies the raid.</summary>
        public ServerTimeSpan timeSpan = new();

        public int difficultyBase = 10;
        public float difficultyGrowth = 2;
        public float difficultyStep;
        public float difficultyStepGrowth;
        public int bossFloorSpawn = 5;
        public float xpMultiplier = 1;
        public float goldMultiplier = 1;
        public bool showsAdWheel;
        public string wheelLootTable = "";
        public int skippedAdWheelsInterstitial;
        public int adFirstShowFloor = 5;
        public int adShowNextFloors = 5;
        public int minPlayerLevelEntry = 10;
        public int raidEntryCost = 20;
        public List<RaidReward> overrideBestRewards = [];
        public List<RaidReward> overrideTotalRewards = [];
        public SpecialEvent[] specialEvent = [];

        public string Name => MapRaids.GetDefOfId(raidId)?.Name ?? "";

        protected override ServerTimeSpan Span => timeSpan;

        public override string ToString() => $"{base.ToString()} -- RAIDID:{raidId} MONSTERLV:{difficultyBase} DIFFMULT:{difficultyGrowth} {TimeText}";
    }

    public sealed class TimedSettings : LiveOpsTable
    {
        public ServerTimeSpan timeSpan = new();
        public float monsterXPMult;
        public float goldMult;
        public bool useEnergyCostModifier;
        public int energyCostZoneId;
        public float energyCostModifier;
        public MapModeDifficulty energyCostDifficulty;

        public bool Sets(SettingType kind) => kind is SettingType.monsterXPMult or SettingType.goldMult ? Get(kind) > 0 : useEnergyCostModifier;

        public float Get(SettingType kind) =>
            kind switch
            {
                SettingType.monsterXPMult => monsterXPMult,
                SettingType.goldMult => goldMult,
                SettingType.energyCostZoneId => energyCostZoneId,
                SettingType.energyCostModifier => energyCostModifier,
                _ => (float)energyCostDifficulty,
            };

        protected override ServerTimeSpan Span => timeSpan;

        public override string ToString() => $"{base.ToString()} {TimeText}";

        public enum SettingType
        {
            monsterXPMult = 0,
            goldMult = 1,
            energyCostZoneId = 2,
            energyCostModifier = 3,
            energyCostDifficulty = 4,
        }
    }
}
