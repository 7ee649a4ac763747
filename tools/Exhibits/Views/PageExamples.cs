namespace Emberway;

/// <summary>The hub's sub-screens for <see cref="ViewExhibit"/>: first for a new player, then for an advanced one.</summary>
sealed class PageExamples : ViewExamples
{
    protected override Dictionary<UISubType, Action[]> Examples { get; } =
        new()
        {
            [UISubType.SubScreenGear_V3] =
            [
                () => UI.ShowGearShop(SubScreenGear_V3.Tab.Weapon),
                () => Shop(SubScreenGear_V3.Tab.Weapon, 1),
                () => Shop(SubScreenGear_V3.Tab.Armor, 288),
                () => Shop(SubScreenGear_V3.Tab.Weapon, 21),
                () => Shop(SubScreenGear_V3.Tab.Accessory, 403),
                () => Shop(SubScreenGear_V3.Tab.Helmet, 269),
            ],
            [UISubType.SubScreenRelics_V3] = [UI.ShowRelicsPopup, Collect, () => Touch(UI.ShowRelicsPopup, "RandomRelicBuyButton")],
            [UISubType.SubScreenUpgrade] = [ShowUpgrade, ShowUpgrade, ShowAbilityUpgrade],
            [UISubType.SubScreenPlayer] =
            [
                () => UI.ShowSubScreen(UISubType.SubScreenPlayer),
                () => Touch(() => UI.ShowSubScreen(UISubType.SubScreenPlayer), "SkillsTab"),
            ],
            [UISubType.SubScreenOptions] =
            [
                ShowOptions,
                () => Touch(ShowOptions, "SignInButton"),
                () => Touch(ShowOptions, "LanguageButton"),
                () => Touch(ShowOptions, "SoundButton", "MusicButton"),
                Pause,
            ],
            [UISubType.SubScreenMain_V3] = [() => UI.ShowSubScreen(UISubType.SubScreenMain_V3), ShowMinigames, ShowDungeons, ShowUnknownDungeon],
            [UISubType.SubScreenRush] = [() => ShowRush(0), () => ShowRush(1500), ShowRushBesideGames],
            [UISubType.SubScreenRuzado] = [() => UI.ShowSubScreen(UISubType.SubScreenRuzado), Barter],
            [UISubType.SubScreenAlchemy] = [() => UI.ShowSubScreen(UISubType.SubScreenAlchemy), ShowBlessed],
            [UISubType.SubScreenMiniEntrance] =
            [
                () => ShowEntrance(0),
                () => ShowEntrance(1),
                () => ShowEntrance(2),
                () => ShowDungeonEntrance(DungeonId.GoblinFortress),
                () => ShowDungeonEntrance(DungeonId.ForestTemple),
                () => ShowDungeonEntrance(DungeonId.DoomCastle),
            ],
        };

    /// <summary>Makes sure that a rush is open, whatever the date.</summary>
    public static void OpenRush(RushId id = RushId.ShiftingSands)
    {
        var (now, pattern) = (ServerManager.CurrentDateTime, "MM/dd/yyyy HH:mm:ss");
        foreach (var rush in DefManager.rushDefFile.rushDefs)
            rush.timeSpan = new ServerTimeSpan
            {
                enabled = rush.rushId == id,
                startTime = now.AddHours(-5).ToString(pattern),
                endTime = now.AddHours(44).ToString(pattern),
            };
    }

    static void ShowRush(int wait)
    {
        OpenRush(wait == 0 ? RushId.ShiftingSands : RushId.RuinedTemple);
        PlatformManager.saveData!.playerData.localServer.rushes =
        [
            new PlayerRushInstance { rushId = (int)RushId.RuinedTemple, freePlayTimeStampUnix = ServerManager.CurrentUnixTime + wait },
        ];
        SubScreenRush.Open();
    }

    static void ShowRushBesideGames()
    {
        OpenRush();
        ShowMinigames();
    }

    /// <summary>The player has enough of every currency, and one offer has been used up.</summary>
    static void Barter()
    {
        foreach (var item in new[] { 60, 61, 62, 63, 90, 92 })
            PlayerManager.AddItems(new ItemInst { itemDefId = item, count = 30 }, setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
        foreach (var area in new[] { 6, 60 })
            PlayerManager.areaData.VisitArea(area);
        PlayerManager.LoadRuzadoData(() => PlayerManager.ruzadoData!.trades[1].remaining = 0);
        UI.ShowSubScreen(UISubType.SubScreenRuzado);
    }

    static void ShowBlessed()
    {
        foreach (var id in new[] { 0, 3 })
            ServerManager.gateway!.Answer(new BlessingActivateRequest { blessingId = id, freeUse = id == 0 });
        UI.ShowSubScreen(UISubType.SubScreenAlchemy);
    }

    static void ShowEntrance(int id)
    {
        PlayerManager.DiscoverMinigame(id, null);
        UI.ShowMiniEntrance(new UIMiniEntranceRequest { minigameDef = DefManager.GetMiniGameDef(id), minigameInst = PlayerManager.minigameData.GetInst(id) });
    }

    /// <summary>The player has found two minigames, and one of them is new.</summary>
    static void ShowMinigames()
    {
        PlayerManager.DiscoverMinigame(1, null);
        PlayerManager.DiscoverMinigame(2, null);
        PlayerManager.minigameData.GetInst(1)!.isNew = false;
        UI.ShowSubScreen(UISubType.SubScreenMain_V3);
    }

    static void ShowDungeons()
    {
        PlayerManager.DiscoverDungeon(DungeonId.GoblinFortress, null);
        PlayerManager.DiscoverDungeon(DungeonId.DoomCastle, null);
        PlayerManager.dungeonData.CountPlay((int)DungeonId.DoomCastle, true, 93500);
        Touch(() => UI.ShowSubScreen(UISubType.SubScreenMain_V3), "DungeonsTab");
    }

    static void ShowUnknownDungeon() => Touch(() => UI.ShowSubScreen(UISubType.SubScreenMain_V3), "DungeonsTab");

    static void ShowDungeonEntrance(DungeonId id)
    {
        PlayerManager.DiscoverDungeon(id, null);
        UI.ShowMiniEntrance(
            new UIMiniEntranceRequest
            {
                infoType = CmpGameInfo.Type.Dungeon,
                dungeonDef = DefManager.GetDungeonDef(id),
                dungeonInst = PlayerManager.dungeonData.GetInst((int)id),
            }
        );
    }

    protected override void Prepare(int which)
    {
        if (which > 0)
            HubExhibit.Enrich();
    }

    static void Touch(Action open, params string[] buttons)
    {
        open();
        foreach (var name in buttons)
            Game.DelayedFunction(() => UI.activeSubscreen!.Object.GetAllInChildren<OrvButton>().Find(button => button.Name == name)!.OnClick(), 1);
    }

    static void ShowUpgrade() => UI.ShowUpgradeSubscreen(new UpgradeSubScreenRequest(PlayerManager.GetToolInst(0) ?? DefManager.GetToolDef(0)!.MakeNew()));

    static void ShowAbilityUpgrade()
    {
        var hero = PlayerManager.CurrentClassInst!;
        var ability = hero.GetAllAbilityInstances()[0];
        UI.ShowUpgradeSubscreen(new UpgradeSubScreenRequest(hero.GetAbilityInventoryItem(ability.abilityDefId)!, ability));
    }

    static void ShowOptions() => UI.ShowSubScreen(UISubType.SubScreenOptions);

    /// <summary>Use with <c>-at 6</c>.</summary>
    static void Pause()
    {
        ScreenGame.StartFirstRun(0);
        Game.DelayedFunction(ShowOptions, 3);
    }

    static void Collect()
    {
        foreach (var (i, relic) in AI_DefManager.relicsData.relics.Index().Where(entry => entry.Index % 3 != 2))
            PlayerManager.CurrentClassInst!.AddRelicInst(
                new RelicInst
                {
                    defId = relic.id,
                    level = i == 1 ? relic.maxLevel : 3 + i,
                    isNew = i == 3,
                },
                false
            );
        UI.ShowRelicsPopup();
    }

    static void Shop(SubScreenGear_V3.Tab tab, int gearDefId)
    {
        UI.ShowGearShop(tab);
        Game.DelayedFunction(() => SubScreenGear_V3.instance!.cmps.Find(cell => cell.def.id == gearDefId)!.Clicked(), 0.5f);
    }
}
