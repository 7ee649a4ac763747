namespace Emberway;

/// <summary>The views before and after a run with sample content, for <see cref="ViewExhibit"/>.</summary>
sealed class RoadExamples : ViewExamples
{
    const float RunTime = 2;

    protected override Dictionary<UISubType, Action[]> Examples { get; } =
        new()
        {
            [UISubType.SubScreenLevelSelect_V3] = [() => Choose(4), () => Choose(1), ChooseTired],
            [UISubType.SubScreenGrades] = [() => Complete(6, false), () => Complete(8, true)],
            [UISubType.SubScreenItemTransfer] = [() => Overflow(3, 0), () => Overflow(7, 2), OverflowSmallBags],
            [UISubType.SubScreenMysteryChestBonus] = [() => Find(MysteryChestType.Mystery), () => Find(MysteryChestType.SuperMystery)],
            [UISubType.ScreenTownView] = [() => UI.ShowScreen(UISubType.ScreenTownView), ShowBusyTown],
            [UISubType.PopupLocationClosed] = [() => UI.ShowLocationClosedPopup(2), () => UI.ShowLocationClosedPopup(5)],
            [UISubType.ScreenShop] =
            [
                () => Trade(0),
                () => Trade(1),
                () => Trade(2),
                () => Trade(3),
                () => Sell(0),
                () => TradeWithFullStacks(1),
                TradeWithOwnerOfAll,
            ],
            [UISubType.PopupMilestones_V3] = [UI.ShowMilestonePopup, () => ShowStars(9), () => ShowStars(27)],
        };

    static PlayerData Profile => PlatformManager.saveData!.playerData;

    protected override void Prepare(int which)
    {
        PlatformManager.saveData!.finishedTutorial = true;
        Game.FIRST_SESSION = false;
    }

    /// <summary>All residents have come home, and two haven't been visited yet.</summary>
    static void ShowBusyTown()
    {
        HubExhibit.Enrich();
        foreach (var node in Game.Def.vellTownDef.nodes)
        {
            PlayerManager.npcStateData.UpdateNPCState(node.resident, NPCStateType.InTown);
            if (node.id > 1)
                PlayerManager.npcStateData.VisitedResident(node.resident);
        }
        UI.ShowScreen(UISubType.ScreenTownView);
    }

    static void Trade(int merchant)
    {
        HubExhibit.Enrich();
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.WoodenRod });
        UI.ShowMerchant(merchant, false);
    }

    /// <summary>The player has the money, but already carries the most of every item.</summary>
    static void TradeWithFullStacks(int merchant)
    {
        foreach (var def in DefManager.GetAllItemDefs())
            PlayerManager.AddItems(new ItemInst { itemDefId = def.id, count = def.maxQuantity }, setNewFlag: false, tryToEquip: false, refreshEquipCount: true);
        Trade(merchant);
    }

    /// <summary>The armourer has nothing left for this hero.</summary>
    static void TradeWithOwnerOfAll()
    {
        foreach (var def in DefManager.GetAllGearDefs().Where(def => PlayerManager.GetGearById(def.id) is null))
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel));
        Trade(2);
    }

    /// <summary>The largest bags, and no place left in them.</summary>
    static void Sell(int merchant)
    {
        Trade(merchant);
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.MerchantPouch });
        FillBags(Unowned(), 0);
        Game.DelayedFunction(() => ScreenShop.instance!.Object.GetAllInChildren<OrvButton>().First(button => button.Name == "Sell").RunButtonCode(), 1);
    }

    static void Find(MysteryChestType type) =>
        UI.ShowMysteryChestPopup(
            new MysteryChestInst
            {
                id = 1,
                chestType = type,
                paidGold = 104,
                rewards =
                [
                    new RewardDef { rewardType = RewardType.Gold, amount = 1250 },
                    new RewardDef { rewardType = RewardType.XP, amount = 120 },
                    new RewardDef
                    {
                        rewardType = RewardType.Item,
                        defId = 7,
                        amount = 2,
                    },
                    new RewardDef { rewardType = RewardType.Gems, amount = 3 },
                ],
            },
            null
        );

    static (MapZoneDef Zone, MapZoneArea Area) Place(int areaId) =>
        Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas.Select(area => (zone, area))).First(place => place.area.id == areaId);

    static void Choose(int areaId, MapModeDifficulty difficulty = MapModeDifficulty.Normal)
    {
        var (zone, area) = Place(areaId);
        UI.ShowLevelSelectPopup(area, area.def, zone, difficulty);
    }

    /// <summary>A legendary player without energy, with a boost, selecting an area with a relic.</summary>
    static void ChooseTired()
    {
        Profile.legendaryCount = 3;
        Profile.mapCompletion.CompletedArea(8, MapModeDifficulty.Heroic, out _);
        Profile.mapCompletion.relicOpportunities.Add(
            new RelicOpportunity
            {
                areaId = 8,
                difficulty = MapModeDifficulty.Heroic,
                relicId = AI_DefManager.relicsData.relics[0].id,
            }
        );
        PlayerManager.PurchasedPendingRunBoost();
        PlayerManager.ModifyEnergy(-PlayerManager.Energy, false);
        Choose(8, MapModeDifficulty.Heroic);
    }

    static void Complete(int areaId, bool again)
    {
        var (zone, area) = Place(areaId);
        var difficulty = again ? MapModeDifficulty.Heroic : MapModeDifficulty.Hard;
        Profile.mapCompletion.relicOpportunities.Clear();
        if (again)
            Profile.mapCompletion.CompletedArea(areaId, difficulty, out _);
        var goal = area.difficulties[(int)difficulty];
        Game.InitiateGameLaunchSequence(new StartGameParams(StartGameType.MapMode, area.def, goal, area, zone, StartGameEntryPoint.MapMode), 0);
        Game.DelayedFunction(Game.FinishLevel, RunTime);
    }

    static Queue<GearInstance> Unowned() =>
        new(
            DefManager
                .GetAllGearDefs()
                .Where(def => PlayerManager.GetGearById(def.id) is null)
                .Select(def => DefManager.GenerateGearInstance(def, (Rarity)(def.id % 5), 6))
        );

    static void FillBags(Queue<GearInstance> gear, int room)
    {
        while (PlayerManager.HasEnoughRoomForNewGear(room + 1))
            PlayerManager.ClaimLoot([gear.TryDequeue(out var piece) ? piece : new ChestInst { defId = 1, level = 6 }]);
    }

    static void Overflow(int found, int room)
    {
        var unowned = Unowned();
        ILootDrop[] loot = [.. Enumerable.Range(1, found - 1).Select(_ => unowned.Dequeue()), new ChestInst { defId = 2, level = 6 }];
        FillBags(unowned, room);
        PlayerManager.OfferLoot(loot);
        UI.ShowLootTransferScreen(LootTransferMode.Battle, loot, null);
    }

    /// <summary>An older save with fewer rows than a new player has: the next one is for sale.</summary>
    static void OverflowSmallBags()
    {
        PlayerManager.SetGearInventoryRowCount(5);
        PlayerManager.ModifyGold(2000, true);
        Overflow(3, 0);
    }

    static void ShowStars(int stars)
    {
        Profile.mapCompletion.completionStars = stars;
        UI.ShowMilestonePopup();
    }
}
