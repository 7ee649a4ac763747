/*
 * Brings about one state of the HUD for each name, by way of a table of actions that is handed to
 * the base class. Some actions force elements of the HUD on, some change the hero or the player's
 * belongings and let the game react, and others end the run to reach its results. The helpers
 * below the table hold what several entries share. They write to the game's static state, so what
 * one of them sets up remains for whatever is shown next in the same game.
 */
namespace Emberway;

/// <summary>
/// Rare states of the HUD in a real run: <c>Look hud revive out.png</c>. A further word is the language. The event itself happens after three
/// seconds.
/// </summary>
public sealed class HudExhibit() : RunExhibit(moments)
{
    /// <summary>
    /// Static, because the argument for a base constructor can't refer to instance members. Each
    /// action gets the HUD, and those that work through the game alone ignore it.
    /// </summary>
    static readonly Dictionary<string, Action<ScreenHUD>> moments = new()
    {
        ["full"] = Equip,
        ["level"] = LearnAll,
        ["home"] = hud =>
        {
            // The answer of LearnAll arrives after one second and the hero falls after three, so
            // there are two seconds in which it can be handled before the results.
            LearnAll(hud);
            Game.DelayedInRun(() => Game.player.SetCurrentHP(0), 3);
        },
        ["web"] = hud =>
        {
            // The slots are filled first, so that the web meets a HUD with its buttons in place.
            Equip(hud);
            Game.player.AddStatusEffect(new StatusEffect(StatusEffectType.Web, null, 1));
        },
        ["revive"] = _ => Fall(),
        ["revive-tomorrow"] = _ =>
        {
            // Takes away as many revives as the player has, which leaves none: with 2 left, the
            // change is -2.
            PlayerManager.ModifyAdRevives(-PlayerManager.AdRevives, false);
            Fall();
        },
        ["effects"] = _ => Ail(),
        ["wound"] = _ =>
            Game.player.TakeDamage(
                new DamageData
                {
                    amount = 60,
                    ignoresDefense = true,
                    canBeBlocked = false,
                    canBeDodged = false,
                },
                null
            ),
        ["loot"] = _ =>
        {
            // Three items and a chest are queued in the same moment as a leap in an achievement,
            // so that several notices compete for the screen.
            foreach (var id in (int[])[9, 0, 13])
                Game.pendingLootDrops.Enqueue(new ItemInst { itemDefId = id, count = 1 });
            Game.pendingLootDrops.Enqueue(new ChestInst { defId = 3 });
            PlayerManager.playerAchievements.ModProgress(Achieve.DistanceRunner, 100000);
        },
        ["banner-rich"] = _ =>
        {
            PlayerManager.ModifyGold(999_999, true);
            UI.QueueEventOnScreen(Game.TEXT("ui_common_elitekill"), Game.Def.MonsterDefs.GetDefOfId(1)!.Name, UIAnimationType.MonsterMasteryScore, 3);
        },
        ["chest"] = _ => Game.CheckServerForMysteryChestDrop(MysteryChestType.SuperMystery, UI.WorldToUI(Game.player.Transform.Position)),
        ["distance"] = _ =>
        {
            var run = Game.currentStartGameParams!;
            // The chest event has to belong to the run before the distance is counted. The count
            // is just what the current reward asks for, so the reward is reached in one go.
            run.chestEventInst = DistanceChests.Current();
            DistanceChests.Count(run.chestEventInst!.CurrentReward!.distance);
        },
        ["boss"] = hud => hud.ShowBossHPBar(true),
        ["dying"] = _ => Game.player.SetCurrentHP(12),
        ["fork"] = hud => hud.ShowFork([MapPathType.Left, MapPathType.Straight, MapPathType.Right], Game.player.Position + new Vector2(0, 8)),
        ["areas"] = hud =>
            hud.ShowAreaSignUI(
                new SplitAreaChoiceNC
                {
                    nodeChoicesIds =
                    [
                        .. (Map.CurrentMap?.mapNodeDefs ?? [])
                            .Where(node => node is not null)
                            .GroupBy(node => node!.areaId)
                            .Skip(1)
                            .Take(2)
                            .Select(area => area.First()!.id),
                    ],
                }
            ),
        ["modes"] = hud =>
            hud.ShowGameModeChoiceSignUI(
                new GameModeChoiceNC
                {
                    gameMode = GameModeChoice.Fishing,
                    choicePathType = MapPathType.Right,
                    continuePathType = MapPathType.Straight,
                }
            ),
        ["outpost"] = hud => hud.OnOutpostCentered(false),
        ["fire"] = hud =>
        {
            // An active emberprint on the current node is all that sets this apart from "outpost",
            // so it has to be there before the outpost is centred. The hero must be on a section
            // with a current node.
            Game.player.onSection!.currentNode!.emberprints.Add(new EmberprintNC { state = NodeComponent.State.Active });
            hud.OnOutpostCentered(false);
        },
        ["minecart"] = hud =>
        {
            // The run has no minecart ride, so the element is forced on and its parts are spawned
            // into their containers by hand.
            hud.InsistOnElementBits(ScreenHUD.HUDElementType.MinecartMadness);
            // A lookup allows several parts with the same name, where a dictionary would throw.
            // For a name that doesn't occur it gives an empty sequence, and First throws.
            var parts = hud.Object.GetAllInChildren<Transform>(true).ToLookup(part => part.Name);
            var hearts = CmpHearts.Spawn(parts["MinecartHeartContainer"].First());
            hearts.Init(new CmpHearts.CmpHeartsConfig { heartAtlas = Game.Def.uiAtlas });
            hearts.UpdateHeartFill(0.6f);
            CmpMinecartJumpBar.Spawn(parts["MinecartJumpMeter"].First()).UpdateBars(0.7f);
            CmpComboMeter.Spawn(parts["C"].First()).SetStats(10, 2, false);
        },
        ["chests"] = hud =>
        {
            hud.InsistOnElementBits(ScreenHUD.HUDElementType.ChooseChest);
            var row = hud.Object.GetAllInChildren<UIGrid>(true).First(grid => grid.Object.Name == "ChooseChestHeartGrid");
            for (var i = 0; i < 3; i++)
                CmpChooseChestHeart.Spawn(row.Transform, i).UpdateForHealth(2);
            // Comes after the loop, so that the grid arranges all three hearts and not just those
            // added so far.
            row.Reposition();
        },
        ["archery"] = hud => hud.InsistOnElementBits(ScreenHUD.HUDElementType.Archery),
        ["fishing"] = hud =>
            hud.InsistOnElementBits(
                ScreenHUD.HUDElementType.FishingRodControls | ScreenHUD.HUDElementType.FishingControl | ScreenHUD.HUDElementType.FishingHUDButtons
            ),
        ["wipe"] = hud => Game.StartCR(hud.CircleWipeFullCR(null, showEmber: true)),
        ["fall"] = GiveUp,
        ["fall-dungeon"] = hud =>
        {
            // The dungeon is entered before the hero falls, so that the run ends as one in a
            // dungeon.
            Game.EnterCurrentDungeon(DungeonId.ForestTemple);
            GiveUp(hud);
        },
        ["over"] = _ => End(BattleSessionEndType.Death, UISubType.None),
        ["raid"] = _ => EndRaid(season: false),
        ["season"] = _ => EndRaid(season: true),
        ["dungeon"] = _ =>
        {
            Game.EnterCurrentDungeon(DungeonId.ForestTemple);
            End(BattleSessionEndType.DungeonComplete, UISubType.ScreenDungeonComplete);
        },
        ["defeat"] = _ =>
        {
            // The results say why a full purse has gained nothing.
            PlayerManager.SetGoldFromServer((int)PlayerManager.GetMaxGoldAmount(), playSound: false);
            SideModes.End(BattleSessionEndType.Death, UISubType.None, showEmber: true);
        },
        ["rush"] = _ =>
        {
            // The rush is made the active one before the end, so that the results have a rush to
            // report on.
            Rushes.currentActiveRush = DefManager.GetRushDef(RushId.ShiftingSands);
            End(BattleSessionEndType.RushComplete, UISubType.ScreenRaidComplete);
        },
        ["banner"] = _ => CmpEnterDungeon.ShowDungeonEnter(Game.Def.dungeonNameParams, Map.CurrentArea!.Name, null),
        ["words"] = hud =>
        {
            foreach (var secret in new[] { SessionSecretType.SavedAnimal, SessionSecretType.ShroudedLights, SessionSecretType.FortressPillars1 })
                SessionSecretDefs.IncrementType(secret, Game.player.Transform, new Vector2(0, 1.5f), 1);
            hud.ShowLargeShoutout(Map.CurrentArea!.Name, Game.Def.uiOrvAnimClips.coinsClip, Game.Def.onShowHighlight, false);
        },
        ["hints"] = hud =>
        {
            hud.PlayTutorial(Resources.Load<UIOrvAnimClip>("UI/UIAnimClips/hand_tap"), TutorialActionNC.TutorialActionType.TapLeft);
            hud.PlayTutorial(Resources.Load<UIOrvAnimClip>("UI/UIAnimClips/hand_tap"), TutorialActionNC.TutorialActionType.TapRight);
        },
        ["splatter"] = _ =>
        {
            // The remainder runs through 0, 1, 2, 0, 1, so five splatters cover all three values.
            for (var i = 0; i < 5; i++)
                Game.SpawnScreenSplatter(new Vector3(Game.player.Position + new Vector2(0, 2), 0), Game.Def.screenSplatterSettings, i % 3, 2);
        },
        ["close"] = hud => Game.StartCR(hud.CloseOnHeroCR()),
    };

    public override string Kind => "hud";

    /// <summary>
    /// Fills the slots of the HUD in a fixed order: first the player's items, tool and abilities,
    /// then the battle objects made from them, and last the HUD, which is initialized again to pick
    /// up what now exists.
    /// </summary>
    static void Equip(ScreenHUD hud)
    {
        foreach (var id in (int[])[9, 0, 13, 4])
            PlayerManager.AddItems(new ItemInst { itemDefId = id, count = 3 }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        PlayerManager.AddToolInstance(new ToolInst { toolDefId = 0, equippedModDefId = 0 }, true);
        var hero = PlayerManager.CurrentClassInst!;
        for (var slot = 0; slot < 3; slot++)
        {
            // Slots 0, 1 and 2 get abilities 3, 4 and 5. Each is added to the hero before it is
            // equipped by the same number.
            hero.AddAbilityInst(new AbilityInst { abilityDefId = slot + 3 }, false);
            hero.Equip(EquipSlotType.Ability, slot, slot + 3);
        }
        hero.CreateBattleAbilities();
        PlayerManager.CreateBattleItems();
        Game.player.CreateBattleTool();
        // Super is unlocked by a bonus before its button is created, and charged afterwards.
        Game.player.AddRunBonus(new RawAttributeBonus(Attrib.UnlockedSuper, 1, 0, false));
        Game.player.CreateSuperButton(true);
        Game.player.ModSuper(1000);
        hud.Init();
        hud.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelBegin);
    }

    /// <summary>
    /// A server's answer: a level brings an ability and the super form to a hero who has had neither for a moment, and everything else that an answer
    /// can hold. "home" shows the results afterwards; in <c>Look open hud home</c> the rest can be found in the hub.
    /// </summary>
    public static void LearnAll(ScreenHUD hud)
    {
        const int KeenEdge = 1,
            Sharpened = 3,
            AshSpear = 8,
            TinkersSabre = 30;
        var hero = Game.player;
        // The bonus of -1 offsets one that unlocks super. The button is then created anew and the
        // HUD told of it, so that super is missing until the answer brings it back.
        hero.AddRunBonus(new RawAttributeBonus(Attrib.UnlockedSuper, -1, 0, false));
        hero.CreateSuperButton(false);
        hud.InitSuperButton();
        // Changes the shared definition and not a copy for this hero: whoever reads the skill
        // later in the same game finds that it unlocks super.
        DefManager.GetSkillDef(KeenEdge)!.bonusAttribs[0].attribute = Attrib.UnlockedSuper;
        var level = new CharacterLevelUpData
        {
            newSkills = [new SkillInst { skillDefId = KeenEdge, level = 1 }],
            newAbilities = [new AbilityInst { abilityDefId = 3, level = 1 }],
            newEquipSlots = [new EquipSlot { slotType = EquipSlotType.Ability, defId = 3 }],
            specialGearData =
            [
                new IAPShopGearInst
                {
                    gearDefId = TinkersSabre,
                    rarity = Rarity.Rare,
                    level = 5,
                    cost = 500,
                    currentAmount = 1,
                    maxAmount = 1,
                },
            ],
            skillPoints = 3,
        };
        // Holds gear, a chest, a level and a perk at once, so that one answer leads through each
        // kind of reward.
        var answer = new SubmitBattleStatsResponse
        {
            success = true,
            newGearInstances = [DefManager.GenerateGearInstance(DefManager.GetGearDef(AshSpear)!, Rarity.Rare, 5)],
            newChestInstances = [LootFinder.FindChest(Rarity.Rare, 1, true)!],
            data = new() { levelUpData = level, newPerks = [new PlayerPerkInst { perkDefId = Sharpened }] },
        };
        // The delay leaves the HUD a second without ability and super, so that their arrival can
        // be seen.
        Game.DelayedInRun(
            () =>
            {
                // Adds exactly the experience missing for the next level, so that the hero rises
                // before the answer with that level's rewards is handled.
                PlayerManager.AddXp(hero.ClassInst!.GetXpToNextLevel(), true);
                Game.SyncBattleStateResponse(answer);
            },
            1
        );
    }

    /// <summary>
    /// The gems and the five chests are handed out before the health drops to zero, so that they
    /// are already there when the revive is offered.
    /// </summary>
    static void Fall()
    {
        PlayerManager.ModifyGems(40);
        foreach (var chest in (int[])[2, 3, 2, 4, 2])
            Game.currentStats!.AddLoot(new ChestInst { defId = chest });
        Game.player.SetCurrentHP(0);
    }

    /// <summary>The hero falls, and the player declines the revive as soon as it is offered.</summary>
    static void GiveUp(ScreenHUD hud)
    {
        Game.player.SetCurrentHP(0);
        Game.StartCR(DeclineCR());

        System.Collections.IEnumerator DeclineCR()
        {
            // The offer comes some time after the fall, so the coroutine waits for the HUD's flag
            // and not for a fixed time. The offer then stays up for one more second before it is
            // declined.
            yield return Wait.Until(() => hud.showingReviveUI);
            yield return Wait.Seconds(1);
            hud.SkipRevive();
        }
    }

    /// <summary>The raid brings a new best distance and new rewards, or the season's currency.</summary>
    static void EndRaid(bool season)
    {
        var run = Game.currentStats!;
        // The run's stats are held across this call and put back after it, so that the figures
        // below go into the same object that End reads from the game.
        FairExamples.Begin(season);
        Game.currentStats = run;
        // The type is kept both in the start parameters and in the stats, and the two have to
        // agree for the end to count as a raid's.
        Game.currentStartGameParams!.type = StartGameType.Raid;
        run.gameType = StartGameType.Raid;
        MapRaids.currentFloor = 12;
        (run.raidDistanceTotal, run.raidDistanceToSync, run.specialCurrencyEarned) = (1234, 1234, 1640);
        End(BattleSessionEndType.Death, UISubType.None);
    }

    /// <summary>
    /// Overwrites the run's figures with fixed ones, adds loot and ends the run, so that the
    /// results look the same however far the hero has come. Figures that only one kind of run
    /// needs, such as a raid's, must be set before the call.
    /// </summary>
    static void End(BattleSessionEndType end, UISubType screen)
    {
        var run = Game.currentStats!;
        (run.distance, run.time, run.kills, run.goldEarned, run.xpEarned) = (1234, 745, 87, 3210, 960);
        // Item 9 comes in two drops, of 2 and of 1, so the results have to deal with a repeated
        // item. The gold repeats the 3210 earned above, so that both figures agree.
        ILootDrop[] found =
        [
            new ChestInst { defId = 3, level = 9 },
            DefManager.GenerateGearInstance(DefManager.GetGearDef(1)!, Rarity.Rare, 4),
            new ItemInst { itemDefId = 9, count = 2 },
            new ItemInst { itemDefId = 0, count = 1 },
            new ItemInst { itemDefId = 9, count = 1 },
            new CurrencyLoot { type = CurrencyType.Gold, amount = 3210 },
        ];
        foreach (var drop in found)
        {
            // Each drop is entered twice, in the run's loot and among what is new.
            run.AddLoot(drop);
            run.AddNewLoot(drop);
        }
        // Has to come last, since the results are drawn from the stats filled above.
        Game.EndGame(end, forced: false, screen, instant: false);
    }

    /// <summary>
    /// Adds five effects in one step, harmful and helpful ones mixed, so that the HUD has to show
    /// them side by side.
    /// </summary>
    static void Ail()
    {
        foreach (
            var type in (StatusEffectType[])
                [StatusEffectType.Poison, StatusEffectType.Burn, StatusEffectType.DefUp, StatusEffectType.Haste, StatusEffectType.CritUp]
        )
            Game.player.AddStatusEffect(new StatusEffect(type, null, 1));
    }
}
