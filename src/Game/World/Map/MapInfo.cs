namespace Emberway;

/// <summary>The player's progress on the adventure map.</summary>
public sealed class MapInfo
{
    public List<Area> completedAreas = [];
    public List<int> collectedSlotSpins = [];

    /// <summary>The reels of a slot machine whose spin has been used. Cleared when the player has stopped the reels or left them.</summary>
    public List<OpenReel> openReels = [];

    public List<RelicOpportunity> relicOpportunities = [];
    public List<int> collectedMilestoneIds = [];
    public List<RewardType> dailyCollectedTypes = [];
    public int completionStars;

    public sealed partial class Area
    {
        public int areaId;
        public List<Completion> completions = [];

        public Completion? GetCompletion(MapModeDifficulty difficulty) => completions.Find(completion => completion.difficulty == difficulty);
    }

    public sealed class Completion
    {
        public MapModeDifficulty difficulty;
        public int completionCount;
    }

    public Area? GetCompletedArea(int areaId) => completedAreas.Find(area => area.areaId == areaId);

    public int TimesCompleted(int areaId, MapModeDifficulty difficulty) =>
        GetCompletedArea(areaId)?.completions.Find(record => record.difficulty == difficulty)?.completionCount ?? 0;

    /// <param name="newlyCompleted">The area's record if it was completed for the first time at that difficulty.</param>
    public void CompletedArea(int areaId, MapModeDifficulty difficulty, out Area? newlyCompleted)
    {
        newlyCompleted = null;
        var area = GetCompletedArea(areaId);
        if (area is null)
            completedAreas.Add(area = new Area { areaId = areaId });
        var completion = area.GetCompletion(difficulty);
        if (completion is null)
        {
            area.completions.Add(completion = new Completion { difficulty = difficulty });
            completionStars++;
            newlyCompleted = area;
        }
        completion.completionCount++;
        PlayerManager.SavePlayerData(toCloud: false);
    }

    // The relics that can be found on the map today.

    const int HeroicLevel = 30;
    const int HardLevel = 15;
    const int AreasBehind = 3;
    const int AreasAhead = 2;

    /// <summary>The areas where beginners find relics: one in each part of the map.</summary>
    static readonly int[][] firstStretches =
    [
        [2, 3],
        [5, 6, 7, 8],
        [9, 10, 11, 12],
    ];

    static IEnumerable<MapZoneArea> AllAreas => Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas);

    /// <summary>The first area that hasn't been completed at that difficulty; the last area when all are completed.</summary>
    public int GetCurrentAreaId(MapModeDifficulty difficulty) =>
        (AllAreas.FirstOrDefault(area => GetCompletedArea(area.id)?.GetCompletion(difficulty) is null) ?? AllAreas.LastOrDefault())?.id ?? 0;

    public RelicOpportunity? GetRelicOpportunityForArea(MapModeDifficulty difficulty, int areaId) =>
        relicOpportunities.Find(relic => relic.difficulty == difficulty && relic.areaId == areaId && !relic.collected);

    /// <summary>Places new relics around the player's current areas. The caller has to save.</summary>
    public void SetRandomRelicOpportunitys()
    {
        relicOpportunities = [];
        var normal = RelicsOf("MapRelicsNormal");
        if (PlayerManager.PlayerLevel < HardLevel)
        {
            foreach (var stretch in firstStretches)
                Place(MapModeDifficulty.Normal, stretch, normal);
            return;
        }
        var heroic = PlayerManager.PlayerLevel >= HeroicLevel;
        var ahead = heroic && PlatformManager.saveData!.playerData.legendaryCount > 0 ? 0 : AreasAhead;
        if (heroic)
            PlaceAround(MapModeDifficulty.Heroic, 1, ahead, RelicsOf("MapRelicsHeroic"));
        PlaceAround(MapModeDifficulty.Hard, 1, ahead, RelicsOf("MapRelicsHard"));
        PlaceAround(MapModeDifficulty.Normal, heroic ? 1 : 2, ahead, normal);
    }

    /// <summary>Relics that can't be upgraded any more are only used when no other is left.</summary>
    static List<Item> RelicsOf(string table)
    {
        var all = Game.lootTableData.GetTableOfName(table)?.items.FindAll(entry => entry.itemWeight > 0) ?? [];
        var useful = all.FindAll(entry =>
            DefManager.GetRelicDef(entry.specificId) is { } relic && !(PlayerManager.CurrentClassInst?.GetRelicInstance(relic.id)?.level >= relic.maxLevel)
        );
        return useful.Count > 0 ? useful : [.. all.OrderBy(_ => Rng.Value).Take(1)];
    }

    /// <summary>The neighbours are those on the map: their ids don't always run in its order.</summary>
    void PlaceAround(MapModeDifficulty difficulty, int count, int ahead, List<Item> relics)
    {
        var onMap = AllAreas.Select(area => area.id).ToList();
        var current = onMap.IndexOf(GetCurrentAreaId(difficulty));
        var candidates = onMap.Where((_, place) => place >= current - AreasBehind && place <= current + ahead).ToList();
        for (; count > 0; count--)
            candidates.Remove(Place(difficulty, candidates, relics));
    }

    /// <summary>Returns the chosen area, or -1.</summary>
    int Place(MapModeDifficulty difficulty, IEnumerable<int> areaIds, List<Item> relics)
    {
        var open = areaIds.Where(id => AllAreas.Any(area => area.id == id) && !DefManager.mapModeFile.relicExcludeAreaIds.Contains(id)).ToList();
        if (open.Count == 0 || relics.Count == 0)
            return -1;
        var drawn = relics[Utils.Array.Weights([.. relics.Select(entry => entry.itemWeight)])];
        relics.Remove(drawn);
        var place = open[Rng.Range(0, open.Count)];
        relicOpportunities.Add(
            new RelicOpportunity
            {
                difficulty = difficulty,
                areaId = place,
                relicId = drawn.specificId,
            }
        );
        return place;
    }

    // Rewards that the map gives once: one for each star milestone, and a spin of an area's slot machine.

    public bool CanCollectSlotSpin(int areaId) => AllAreas.Any(area => area.id == areaId && area.slotsOpportunity) && !collectedSlotSpins.Contains(areaId);

    public void CollectedSlotSpin(int areaId, bool save = true)
    {
        collectedSlotSpins.Add(areaId);
        if (save)
            PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>Grants the rewards of all star milestones that the player has reached, the lowest first; the hub announces them later.</summary>
    public void TryShowingMilestoneRewarded()
    {
        var reached = AI_DefManager.milestoneData.defs.Where(def => def.enabled && def.starRequirement <= completionStars).OrderBy(def => def.starRequirement);
        foreach (var milestone in reached)
        {
            if (!collectedMilestoneIds.AddIfNotExists(milestone.id))
                continue;
            Grant(milestone.unlockType, (int)milestone.value);
            PlayerManager.SavePlayerData(toCloud: false);
            UI.QueueNewThingPopup(new PopupNewThingRequest(milestone), UISubType.ScreenGame);
        }
    }

    static void Grant(StarMilestone.Unlock unlock, int value)
    {
        switch (unlock)
        {
            case StarMilestone.Unlock.Gems:
                PlayerManager.ModifyGems(value);
                OrvMetrics.tapsAndSinks.gemTapMilestones.Add(value);
                break;
            case StarMilestone.Unlock.Relic when PlayerManager.CurrentClassInst is { } current:
                current.AddRelicInst(
                    new RelicInst
                    {
                        defId = value,
                        level = 1,
                        isNew = current.IsNewRelic(value),
                    },
                    false
                );
                break;
            case StarMilestone.Unlock.Energy:
                PlayerManager.RaiseMaxEnergy(value);
                break;
            case StarMilestone.Unlock.Gold:
                PlayerManager.ModifyGold(value, true);
                break;
            case StarMilestone.Unlock.Potion:
                PlayerManager.AddHealthPotion(value);
                break;
        }
    }

    public static int RandomRelicId()
    {
        var relics = AI_DefManager.relicsData.relics.FindAll(relic => relic is { enabled: true, weight: > 0 });
        return relics[Utils.Array.Weights([.. relics.Select(relic => relic.weight)])].id;
    }
}
