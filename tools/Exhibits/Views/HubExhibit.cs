namespace Emberway;

/// <summary>
/// A tab of the hub, or the hero's inventory, for a new player; "rich" after the name shows it for an advanced one: <c>Look hub hero rich German
/// out.png</c>.
/// </summary>
public sealed class HubExhibit : Exhibit
{
    static readonly Dictionary<string, InnerScreenType> tabs = new()
    {
        ["hero"] = InnerScreenType.InnerScreenPlayer_V3,
        ["legend"] = InnerScreenType.InnerScreenPlayer_V3,
        ["map"] = InnerScreenType.InnerScreenBattle,
        ["wall"] = InnerScreenType.InnerScreenBattle,
        ["stars"] = InnerScreenType.InnerScreenBattle,
        ["fair"] = InnerScreenType.InnerScreenEvent,
        ["season"] = InnerScreenType.InnerScreenEvent,
        ["shop"] = InnerScreenType.InnerScreenShop,
        ["shop-chests"] = InnerScreenType.InnerScreenShop,
        ["shop-energy"] = InnerScreenType.InnerScreenShop,
        ["shop-items"] = InnerScreenType.InnerScreenShop,
        ["shop-gear"] = InnerScreenType.InnerScreenShop,
        ["shop-blessings"] = InnerScreenType.InnerScreenShop,
        ["shop-bags"] = InnerScreenType.InnerScreenShop,
        ["bag"] = InnerScreenType.InnerScreenPlayer_V3,
        ["items"] = InnerScreenType.InnerScreenPlayer_V3,
        ["classes"] = InnerScreenType.InnerScreenPlayer_V3,
        ["chests"] = InnerScreenType.InnerScreenPlayer_V3,
        ["abilities"] = InnerScreenType.InnerScreenPlayer_V3,
    };

    static readonly Dictionary<string, string> listTabs = new()
    {
        ["bag"] = "WeaponTab",
        ["items"] = "ItemTab",
        ["classes"] = "ClassTab",
        ["chests"] = "ChestTab",
        ["abilities"] = "AbilityTab",
    };

    static readonly Dictionary<string, IAPShopSectionType> shelves = new()
    {
        ["shop-chests"] = IAPShopSectionType.Chests,
        ["shop-energy"] = IAPShopSectionType.EnergyBundles,
        ["shop-items"] = IAPShopSectionType.Items,
        ["shop-gear"] = IAPShopSectionType.Gear,
        ["shop-blessings"] = IAPShopSectionType.Blessings,
        ["shop-bags"] = IAPShopSectionType.Expansions,
    };

    string? wanted;
    bool rich;

    public override string Kind => "hub";

    public override IEnumerable<string> Names => tabs.Keys;

    public override float Moment => 4;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        (wanted, rich) = (name, more.Contains("rich"));
        Showroom.Start(more);
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
        if (Game.loadComplete)
            LetNothingOpenByItself(PlatformManager.saveData!.playerData);
        if (wanted is not { } name || !Game.loadComplete)
            return;
        wanted = null;
        PlatformManager.saveData!.finishedTutorial = true;
        if (rich || name == "legend")
            Enrich();
        if (name == "legend")
            BecomeLegend();
        if (tabs[name] == InnerScreenType.InnerScreenEvent)
            FairExamples.Begin(name == "season");
        ScreenGame.innerScreenToDefaultTo = tabs[name];
        UI.activeScreen!.Init();
        if (name == "wall")
            BreakFirstWall();
        if (name == "stars")
            WinEveryStar();
        if (shelves.TryGetValue(name, out var shelf))
            Game.DelayedFunction(() => InnerScreenShop.instance!.Section(shelf)!.CenterOnSection(), 1);
        if (!listTabs.TryGetValue(name, out var tab))
            return;
        UI.ShowSubScreen(UISubType.SubScreenPlayer_V3);
        Game.DelayedFunction(() => UI.activeSubscreen!.Object.GetAllInChildren<OrvButton>().Find(button => button.Name == tab)!.RunButtonCode(), 1);
    }

    /// <summary>Prevents the daily gift, the news and raids from covering the exhibit.</summary>
    static void LetNothingOpenByItself(PlayerData player)
    {
        player.dailyLoginUnixStamp = int.MaxValue;
        Game.RUN_DAILY_LOGIN = false;
        Game.localDataInstance.seenNews = [.. LiveOps.inst?.newsPosts.Select(post => post.id) ?? []];
        if (LiveOps.inst?.raid is { } raid)
            player.raidStartPopupShown = raid.timeSpan.startTime;
    }

    /// <summary>A mage above the first level cap who owns all relics, so that values have four digits.</summary>
    static void BecomeLegend()
    {
        const int Level = 149;
        var player = PlatformManager.saveData!.playerData;
        (player.legendaryCount, player.legendaryMaxLevel) = (5, Level);
        new Champion(CharacterClass.Mage, [21, 314, 309], [7, 8], [1, 11], BattleToolType.ArcaneSpellbook).Enter(Level);
        foreach (var piece in PlayerManager.GetAllGear())
            piece.upgradeLevel = DefManager.GetGlobalGearValues().maxGearUpgradeCount;
        var hero = PlayerManager.CurrentClassInst!;
        foreach (var relic in AI_DefManager.relicsData.relics)
            hero.AddRelicInst(new RelicInst { defId = relic.id, level = relic.maxLevel }, false);
        Game.player.Init(hero);
    }

    /// <summary>The state after the run that completed the first land.</summary>
    static void BreakFirstWall()
    {
        var land = Game.Def.AdventureMap.mapZoneDefs[0];
        foreach (var area in land.areas)
        {
            Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, area.def, area.difficulties[0], area, land, StartGameEntryPoint.MapMode);
            PlatformManager.saveData!.playerData.mapCompletion.CompletedArea(area.id, MapModeDifficulty.Normal, out _);
            InnerScreenBattle.instance!.Init();
        }
    }

    /// <summary>With all stars, the player can begin again as a legend. The question is opened by hand, since it brings fireworks when it opens by itself.</summary>
    static void WinEveryStar()
    {
        var player = PlatformManager.saveData!.playerData;
        var progress = player.mapCompletion;
        foreach (var area in Game.Def.AdventureMap.mapZoneDefs.SelectMany(land => land.areas))
        {
            foreach (var run in area.difficulties)
                progress.CompletedArea(area.id, run.difficulty, out _);
            progress.collectedSlotSpins.Add(area.id);
        }
        progress.relicOpportunities.Clear();
        player.hasLegendary = false;
        InnerScreenBattle.instance!.Init();
        InnerScreenBattle.instance.Object.GetAllInChildren<OrvButton>().Find(button => button.Name == "LegendaryButton")!.OnClick();
    }

    /// <summary>The running raid announces itself to advanced players, and would cover the view.</summary>
    internal static void SkipRaidAnnouncement() =>
        PlatformManager.saveData!.playerData.raidStartPopupShown = LiveCalendar.At(ServerManager.CurrentDateTime).raid?.timeSpan.startTime ?? "";

    internal static void Enrich()
    {
        SkipRaidAnnouncement();
        var hero = PlayerManager.CurrentClassInst!;
        (hero.level, hero.skillPoints) = (12, 3);
        hero.currentXp = (DefManager.GetLevelDef(12)?.xp ?? 0) * 0.4f;
        PlayerManager.ModifyGold(12480, true);
        PlayerManager.ModifyGems(85);
        hero.TryAddingAbilities([3, 6], false);
        hero.GetAbilityInstance(6)!.EquipOnCurrentClass(0);
        foreach (var id in new[] { 3, 291, 301, 403 })
        {
            var gear = DefManager.GenerateGearInstance(DefManager.GetGearDef(id)!, Rarity.Rare, 12);
            PlayerManager.AddGearInstance(gear);
            hero.Equip(gear.GetEquipSlotType(), 0, id);
        }
        PlayerManager.AddItems(new ItemInst { itemDefId = 1, count = 3 }, setNewFlag: true, tryToEquip: true, refreshEquipCount: true);
        PlayerManager.AddItems(new ItemInst { itemDefId = 7, count = 5 }, setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
        PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), true);
        for (var chest = 0; chest < 6; chest++)
            PlayerManager.AddChestInstance(
                new ChestInst
                {
                    id = chest + 1,
                    defId = chest % 5,
                    level = 8,
                    areaId = 1,
                    openedAfterUnixTime =
                        chest == 1 ? ServerManager.CurrentUnixTime + 2000
                        : chest == 2 ? 1
                        : -1,
                }
            );
        var progress = PlatformManager.saveData!.playerData.mapCompletion;
        for (var area = 1; area < 5; area++)
            progress.CompletedArea(area, MapModeDifficulty.Normal, out _);
    }
}
