/*
 * Plays stretches of the game to check that outposts, dungeons, minigames, forks and portals can
 * be entered and left without changing the run on the road. Many tests call Run or RunToOutpost,
 * which launch an area and fight until a condition holds; they then tap buttons or doors and wait
 * with game.Until for the screens to settle, because a press can be ignored while a window is
 * still opening. Map.OnDetour tells whether a road is waiting for the hero's return. That is so in
 * a dungeon entered from an outpost by EnterDungeon, but not in one started by StartFromHub.
 */
using System.Globalization;
using Emberway.Engine;
using Emberway.Tests.Platform;
using Emberway.Tests.Run;

namespace Emberway.Tests.World;

/// <summary>Leaving the road and returning to it, in the game's own areas.</summary>
public sealed class SideAreaTests : OwnRoadTest
{
    const int Fields = 2;
    const int Arches = 5;
    const int Fortress = 7;
    const int Wood = 10;
    /// <summary>
    /// The id of a node, compared with currentNode.id; the other numbers here are ids of areas.
    /// </summary>
    const int Lodge = 1050;
    const int Orchard = 8;
    /// <summary>
    /// An area on the way of Orchard's road, recognised by the areaId of its nodes and not launched
    /// by itself.
    /// </summary>
    const int Hamlet = 56;

    /// <summary>Moves to the end of the distance, where the last wave begins.</summary>
    void HurryOn()
    {
        // The two steps just short of the end let the game take in the jump before the last wave
        // is due. No step follows the second change, so the caller has to run on, as FightOn does.
        Game.currentStats!.distance = Map.totalDistance - 1;
        game.Steps(2);
        Game.currentStats.distance = Map.totalDistance;
    }

    [Fact]
    public void A_tap_on_a_door_is_not_taken_by_the_boat_below_it()
    {
        const int lanternWood = 10;
        Run(lanternWood, () => Hero.reachedOutpostCenter);
        // This is their order after a visit behind one of them: the boat is checked first.
        Game.currentClickWarps.Reverse();
        // The tap goes to the place of the dungeon's door, so the game itself has to choose
        // between the door and the boat.
        EnterDungeon();
        Assert.Equal(DungeonId.ForestTemple, Game.currentDungeon!.def.dungeonId);
    }

    [Fact]
    public void The_run_continues_unchanged_after_a_dungeon()
    {
        RunToOutpost();
        var (distance, time, waves, outpost) = (Game.currentStats!.distance, Game.currentStats.time, Map.monsterSpawning, Hero.onSection!.currentNode!.id);
        // Run has made the hero invincible. The flag is cleared so that the state to be restored
        // on the road is false.
        Hero.Invincible = false;
        // The few seconds of protection after a revive mustn't become the hero's state on the road.
        Hero.AddStatusEffect(new StatusEffect(StatusEffectType.Invulnverable, Hero, 1));
        EnterDungeon();
        Assert.Equal((Fortress, true, true), (Map.currentArea!.id, Map.OnDetour, PlayerManager.dungeonData.HasDiscoveredDungeon(Fortress)));
        FightOn(() => ActorFactory.activeMonsterList.Count > 0, 30);
        Assert.All(ActorFactory.activeMonsterList, monster => Assert.Equal(10, monster.level));

        Hero.Invincible = true;
        // 500 is far more than the 150 seconds allowed for the dungeon, so the effect can't simply
        // run out before it is checked.
        Hero.AddStatusEffect(new StatusEffect(StatusEffectType.AtkUp, Hero, 1) { currentDuration = 500, totalDuration = 500 });
        HurryOn();
        FightOn(() => !Map.OnDetour, 150);
        Assert.True(Hero.HasStatusEffect(StatusEffectType.AtkUp));
        // The true set inside the dungeon must give way to the false from before it. Afterwards it
        // is set again for the fights that follow.
        game.Until(() => !Hero.Invincible, 5);
        Hero.Invincible = true;
        Assert.False(Game.IsLeavingRoad);
        Assert.Equal((distance, outpost, TollRoad), (Game.currentStats.distance, Hero.onSection!.currentNode!.id, Map.currentArea!.id));
        // The dungeon's own time must not count for the run; 2 seconds are allowed for what passes
        // around the change.
        Assert.Equal(time, Game.currentStats.time, 2f);
        // The same object must still be in use, so that the waves go on from where they stood.
        Assert.Same(waves, Map.monsterSpawning);
        Assert.Equal(1, PlayerManager.dungeonData.GetInst(Fortress)!.completedTimes);
        Assert.InRange(Leaderboards.GetBest(LeaderboardType.Dungeon, Fortress, LeaderboardTimeframe.Overall)!.score, 1, 200_000);

        game.Until(() => Hero.reachedOutpostCenter && !ScreenHUD.instance!.inScreenTransition && !UI.TransitionInProgress(), 20);
        game.Tap("OutpostContinue");
        FightOn(() => !Hero.OnSpecialNode, 30);
        HurryOn();
        FightOn(() => Game.currentBoss is { playedIntro: true }, 90);
        Game.currentBoss!.monster.InstaKill();
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 45);
        // The grades must belong to the road, though a dungeon was completed on the way.
        Assert.Equal(TollRoad, Game.currentStats.areaStats!.mapAreaDef!.id);
    }

    [Fact]
    public void Monsters_that_the_hero_passes_at_an_outpost_do_not_return()
    {
        // Ends as soon as the hero is in the outpost but not yet at its centre, so that a monster
        // can be put on the rest of the way.
        Run(TollRoad, () => Hero.InOutpost);
        Game.DespawnRemainingMonsters();
        var kills = Game.currentStats!.kills;
        var slinger = ActorFactory.CreateMonster(Game.Def.MonsterDefs.GetDefOfId(3)!, 1, -1, Hero.Transform.Position.ModY(2))!;
        var heard = false;
        slinger.OnDeath += _ => heard = true;
        game.Steps(5);
        Assert.Contains(slinger, ActorFactory.currentOnScreenMonsters);
        game.Until(() => Hero.reachedOutpostCenter, 20);
        // The monster's removal raises OnDeath, but must not be counted as a kill.
        Assert.Equal((true, kills), (heard, Game.currentStats.kills));
        Assert.Empty(ActorFactory.activeMonsterList);
    }

    [Fact]
    public void Auto_mode_does_not_leave_an_outpost_while_a_window_is_open()
    {
        // One second longer than auto mode waits, so a hero who still stands there after this time
        // is held back by the window.
        var stay = Game.Def.AutoModeDef.outPostContinueTime + 1;
        RunToOutpost();
        Game.autoModeEnabled = true;
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        game.Tap(Key.Escape);
        game.Seconds(stay);
        Assert.True(UI.IsShowingPopup() || UI.IsShowingSubscreen());
        Assert.False(Hero.leavingOutpost);
        game.Tap(Key.Escape);
        game.Until(() => Hero.leavingOutpost, stay);
    }

    [Fact]
    public void The_camera_waits_at_the_lodge_and_then_follows_the_hero()
    {
        var waited = false;
        // Notes the camera's state at each check. The "&& false" keeps this note from ending the
        // run, which only the arrival at the centre does.
        Run(Wood, () => Hero.reachedOutpostCenter || (waited |= CameraController.state == CameraState.StayStill) && false);
        game.Seconds(2);
        Assert.True(waited);
        Assert.Equal((Lodge, CameraState.FollowPlayerCenter), (Hero.onSection!.currentNode!.id, CameraController.state));
        Assert.True(CameraController.worldBounds.Contains(Hero.Transform.Position));
        game.Tap("OutpostContinue");
        FightOn(() => !Hero.OnSpecialNode, 30);
    }

    [Fact]
    public void An_Emberprint_gives_its_effect_for_an_advert()
    {
        Run(Arches, () => UI.IsSubScreenActive(UISubType.SubScreenEmberprint));
        game.Until(() => !UI.TransitionInProgress());
        var before = Effects;
        game.Tap("SubScreenEmberprint/ActivateButton");
        game.Until(() => !OrvADS.IsShowingAd && !UI.IsShowingSubscreen(), 60);
        Assert.Equal(EmberprintState.Printed, Emberprint.instance!.state);
        Assert.True(Effects > before);
        game.Seconds(2);

        // It must give nothing more when the hero returns through the door beside it.
        TapThing(Game.currentClickWarps.Single(door => door.curDef!.warpType == ClickWarpType.Minigame));
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenMiniEntrance) && !UI.TransitionInProgress(), 20);
        game.Tap("SubScreenMiniEntrance/Leave");
        game.Until(() => !Map.OnDetour && Hero.reachedOutpostCenter, 20);
        // The whole outpost is on the screen again, not only the part in front of the hero.
        Assert.Equal(Hero.Position.Y + Game.Def.followCenterDist, CameraController.currentPosition.Y, 0.1f);
        game.Seconds(3);
        Assert.Equal((false, EmberprintState.Printed), (UI.IsShowingSubscreen(), Emberprint.instance!.state));
        Assert.True(Effects > before);
        game.Tap("OutpostSkipSave");
        FightOn(() => !Hero.OnSpecialNode, 30);
    }

    [Fact]
    public void An_Emberprint_makes_its_offer_to_a_player_who_pauses_on_arrival()
    {
        Run(Arches, () => Hero.InOutpost);
        UI.ShowSubScreen(UISubType.SubScreenOptions);
        // The arrival is brought about by hand while the options are open. The offer must then
        // come up in spite of that window.
        Hero.reachedOutpostCenter = true;
        ScreenHUD.instance!.OnOutpostCentered(canShowBonuses: true);
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenEmberprint));
        game.Steps(10);
        // The window is still opening.
        UI.activeSubscreen!.Object.GetAllInChildren<OrvButton>().First(button => button.Name == "Close").RunButtonCode();
        game.Seconds(1);
        // The early press must have had no effect, which leaves the window to be closed by the tap
        // below.
        Assert.True(UI.IsSubScreenActive(UISubType.SubScreenEmberprint));
        game.Tap("SubScreenEmberprint/Close");
        game.Until(() => !UI.IsShowingSubscreen());
        game.Seconds(2);
        game.Tap("OutpostSkipSave");
        FightOn(() => !Hero.OnSpecialNode, 30);
    }

    [Fact]
    public void A_permanent_Emberprint_bonus_lasts_until_the_end_of_the_run()
    {
        var bonuses = Game.emberBonuses;
        var left = bonuses.GetBonusesLeft(EmberBonusType.Loop);
        var bonus = bonuses.Roll(EmberBonusType.Loop, 1)[0];
        bonuses.ApplyToPlayer(bonus);
        // Waits five seconds beyond the effect's own duration, which must not count for a
        // permanent bonus.
        game.Seconds(bonus.statusEffect.duration + 5);
        Assert.Equal((left - 1, true), (bonuses.GetBonusesLeft(EmberBonusType.Loop), Hero.HasStatusEffect(bonus.statusEffect.type)));
        // Even a warp that resets the player keeps the bonus. Only the new run below removes it,
        // and also makes the used one available again.
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(Turning)!, continueWalking: true, pCanUseInput: true, resetPlayer: true);
        Assert.True(Hero.HasStatusEffect(bonus.statusEffect.type));
        Launch(RoadTo(Fields));
        Assert.Equal((left, false), (bonuses.GetBonusesLeft(EmberBonusType.Loop), Hero.HasStatusEffect(bonus.statusEffect.type)));
    }

    [Theory]
    [InlineData(ScreenHUD.HUDScreenTransitions.SuperActive)]
    [InlineData(ScreenHUD.HUDScreenTransitions.SuperEnd)]
    public void A_super_form_that_changes_at_an_outpost_does_not_hide_the_continue_button(ScreenHUD.HUDScreenTransitions change)
    {
        RunToOutpost();
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        // Comes after the transition of the arrival has ended, so that the change of the super
        // form is the last one to affect the buttons.
        ScreenHUD.instance!.InitiateScreenTransition(change);
        game.Seconds(2);
        game.Tap("OutpostContinue");
        FightOn(() => !Hero.OnSpecialNode, 30);
    }

    /// <summary>The form begins just before the outpost, or a dash carries it there.</summary>
    [Theory]
    [InlineData(CharacterClass.Warrior, false)]
    [InlineData(CharacterClass.Adventurer, true)]
    public void The_super_form_ends_at_an_outpost(CharacterClass ofClass, bool dashes)
    {
        // OrNone allows for moments without a next section. The dash needs a run-up and starts
        // less than 8 before the outpost, the other form less than 1 before it.
        Run(Arches, () =>
            Map.nextSection.OrNone()?.currentNode is { nodeType: MapNodeType_NOT_USED.Outpost } && Hero.PlayerDistanceLeftOnSection() < (dashes ? 8 : 1)
        );
        ScreenDebug.disableMonsterSpawning = true;
        Game.DespawnRemainingMonsters();
        Hero.superAbility = BattleSuperAbility.Create(ofClass, Hero)!;
        Hero.superAbility.CurrentCharge = float.MaxValue;
        Hero.ActivateSuper();
        if (dashes)
        {
            // Waits until 0.5 is left, so that it is the dash that crosses into the outpost, with
            // the form still active.
            game.Until(() => Hero.PlayerDistanceLeftOnSection() < 0.5f);
            Assert.True(Hero.IsSuperActive());
            Hero.SuperAttackNearest();
            game.Until(() => Hero.InOutpost);
            Assert.True(Hero.IsSuperActive());
        }
        game.Until(() => Hero.reachedOutpostCenter, 20);
        Assert.False(Hero.superAbility.IsInUse);
    }

    [Fact]
    public void The_buttons_of_the_road_stay_out_of_a_minigame()
    {
        SideModes.EnterMinigame(DefManager.miniGameDataFile.minigames[0].id);
        game.Until(() => Game.InMinigame, 30);
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        // This transition and the insistent ShowRun below are two requests that could bring back
        // the road's buttons. The mask must show nothing after both.
        ScreenHUD.instance!.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.SuperEnd);
        ScreenHUD.ShowRun(insist: true);
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        Assert.Equal(ScreenHUD.SHOW_NOTHING, ScreenHUD.currentMask);
    }

    [Fact]
    public void A_hero_revived_at_an_outpost_can_continue()
    {
        // Pays for the revive that is bought below with GemCostButton.
        PlayerManager.ModifyGems(100);
        RunToOutpost();
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        // Run has made the hero invincible, but here he has to die.
        Hero.Invincible = false;
        Hero.SetCurrentHP(0);
        game.Until(() => ScreenHUD.instance!.showingReviveUI, 15);
        game.Seconds(1.5f);
        game.Tap("ScreenHUD/GemCostButton");
        // Being alive is not enough: the life may still be refilling and the HUD still changing,
        // and the continue button is needed next.
        game.Until(() => Hero.state == PlayerState.Alive && !Hero.inRefillLife && !ScreenHUD.instance!.inScreenTransition, 20);
        game.Seconds(2);
        game.Tap("OutpostContinue");
        FightOn(() => !Hero.OnSpecialNode, 30);
    }

    [Fact]
    public void A_character_at_an_outpost_can_be_spoken_to_repeatedly()
    {
        RunToOutpost();
        // The second round is the point: the first talk must leave the character ready for another
        // one.
        for (var time = 0; time < 2; time++)
        {
            game.Until(() => !ScreenHUD.instance!.inScreenTransition && !UI.TransitionInProgress());
            TapThing(Game.currentClickables.MinBy(somebody => somebody.Position.X)!);
            game.Until(() => UI.activePopup is PopupDialog && !UI.TransitionInProgress());
            CloseTips();
        }
    }

    [Fact]
    public void Dying_or_quitting_in_a_dungeon_leads_to_the_hub()
    {
        RunToOutpost();
        EnterDungeon();
        Hero.Invincible = false;
        Hero.SetCurrentHP(0);
        game.Until(() => UI.IsScreenActive(UISubType.ScreenBattleOver) && !UI.TransitionInProgress(), 60);
        Assert.False(Game.InDungeon || Map.OnDetour);
        // Entering has made a record of the dungeon, but a death must not count as a completion.
        Assert.Equal(0, PlayerManager.dungeonData.GetInst(Fortress)!.completedTimes);
        game.Tap("ScreenBattleOver/ContinueButton");
        game.UntilInHub();

        RunToOutpost();
        EnterDungeon();
        game.QuitRun();
        game.UntilInHub(20);
        Assert.False(Game.InDungeon || Map.OnDetour);

        // Quitting at the moment of victory: the victory counts, and the player isn't returned to the road.
        RunToOutpost();
        EnterDungeon();
        Hero.Invincible = false;
        PlayerManager.EndDungeon(DungeonId.GoblinFortress, true);
        // The victory itself must protect the hero, who was made vulnerable just before it.
        Assert.True(Hero.Invincible);
        Game.QuitRun();
        game.UntilInHub(20);
        // Leaves time for a return to the road, if one were still pending, to show itself.
        game.Seconds(4);
        Assert.Equal((1, false, true), (PlayerManager.dungeonData.GetInst(Fortress)!.completedTimes, Map.OnDetour, UI.IsInScreenGame()));
    }

    /// <returns>What the dungeon's card says about its level.</returns>
    string StartFromHub()
    {
        // A run is already under way when a test begins, so it is left first.
        game.QuitRun();
        game.UntilInHub(20);
        PlayerManager.DiscoverDungeon(DungeonId.GoblinFortress, null);
        UI.ShowSubScreen(UISubType.SubScreenMain_V3);
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenMain_V3) && !UI.TransitionInProgress());
        game.Tap("DungeonsTab");
        // Takes the last slot whose collider is enabled, since a slot without one can't be hit by
        // a tap.
        game.Tap(
            TestGame
                .Find("InnerScreenDungeons")
                .GetAllInChildren<OrvButton>()
                .Last(button => button.Name == "CmpDungeonSlot" && button.Object.Get<BoxCollider2D>()!.Enabled)
                .Object
        );
        // Read before the tap on Ready, which leaves this screen.
        var level = TestGame.Find("InnerScreenDungeons/DungeonLv").Get<UILabel>()!.Text;
        game.Tap("InnerScreenDungeons/Ready");
        game.UntilInRun();
        return level;
    }

    [Fact]
    public void Legends_meet_stronger_monsters_in_a_dungeon_and_are_told_so()
    {
        // The addition has to be in the profile before StartFromHub, which reads the card and
        // starts the dungeon.
        var profile = PlatformManager.saveData!.playerData;
        (profile.legendaryCount, profile.legendaryMonsterLevelAdd) = (1, 60);
        var shownLevel = StartFromHub();
        Hero.Invincible = true;
        game.Until(() => ActorFactory.activeMonsterList.Count > 0, 30);
        // Level 10, as met in the dungeon without an addition, plus 60 gives 70, both on the card
        // and in the fight.
        Assert.Equal(("Monster level 70", 70), (shownLevel, ActorFactory.activeMonsterList[0].level));
    }

    [Fact]
    public void A_dungeon_started_in_the_hub_can_be_completed_and_shows_its_results()
    {
        using var moments = new Moments();
        StartFromHub();
        Hero.Invincible = true;
        // No road waits for a hero who comes from the hub, so this is not a detour, unlike the way
        // through an outpost's door.
        Assert.Equal((Fortress, true, false), (Map.currentArea!.id, Game.InDungeon, Map.OnDetour));
        Assert.Equal(["ModeStarted ModeName=Dungeon", "NOT_USED_13 Type=GoblinFortress"], moments.Told.Take(2));
        HurryOn();
        FightOn(() => UI.IsScreenActive(UISubType.ScreenDungeonComplete), 90);
        game.Until(() => !UI.TransitionInProgress(), 20);
        // Parse takes two parts for hours and minutes, so the label must give the hours as well:
        // "0:01:30" is 90 seconds.
        var shown = TimeSpan.Parse(TestGame.Find("ScreenDungeonComplete/TopInfo_TimeVal").Get<UILabel>()!.Text, CultureInfo.InvariantCulture);
        Assert.Equal(PlayerManager.dungeonData.GetInst(Fortress)!.fastestTimeMiliseconds, shown.TotalMilliseconds, 1000.0);
        game.Tap("ScreenDungeonComplete/Okay");
        game.UntilInHub(20);
        // Ends the game and starts another on the same folder: the completion must have been
        // stored by then.
        game.Kill();
        using var next = new TestGame(game.Folder);
        Assert.Equal(1, PlayerManager.dungeonData.GetInst(Fortress)!.completedTimes);
    }

    /// <summary>
    /// Takes the first node whose path contains the text, so the text must be long enough to fit
    /// only the section meant. Without a match, First throws.
    /// </summary>
    static int NodeOf(string section) => Game.Def.AdventureMap.mapNodeDefs!.First(node => node!.mapSectionPath.Contains(section))!.id;

    /// <summary>Goes through that section, and returns the id of the next one.</summary>
    int Behind(string section)
    {
        var node = NodeOf(section);
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(node)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        FightOn(
            () =>
            {
                // Clears the monsters at each check, so that no fight keeps the hero from reaching
                // the next section.
                ActorFactory.KillAllActiveMonsters(_ => true);
                return Hero.onSection!.currentNode!.id != node;
            },
            60
        );
        return Hero.onSection!.currentNode!.id;
    }

    [Fact]
    public void Hidden_rooms_open_only_when_their_pillars_are_broken()
    {
        Assert.Equal(NodeOf("fortress/vault"), Behind("fortress/pillars"));
        Assert.Equal(NodeOf("castle/hoard"), Behind("castle/archive"));
        Assert.NotEqual(NodeOf("roots/treasury"), Behind("roots/signs"));
    }

    [Fact]
    public void The_detour_of_a_fork_leads_back_to_the_end_of_the_road()
    {
        Run(Orchard, () => Hero.onSection!.currentNode!.nodeType == MapNodeType_NOT_USED.AreaSplit);
        game.Seconds(6);
        game.Tap("SignRight");
        FightOn(() => Hero.onSection!.currentNode!.areaId == Hamlet, 60);
        // The side way of a fork is part of the same road, so it is no detour, though its nodes
        // have another areaId.
        Assert.False(Map.OnDetour);
        HurryOn();
        FightOn(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 400);
        Assert.Equal((Orchard, true), (Hero.onSection!.currentNode!.areaId, PlayerManager.areaData.HasVisitedArea(Hamlet)));
    }

    /// <summary>
    /// Adds up the effects within each type, so a second one of the same type raises the number
    /// too.
    /// </summary>
    static int Effects => Hero.GetAllStatusEffects().Values.Sum(ofType => ofType.Count);

    void StepThrough()
    {
        game.Until(() => !UI.TransitionInProgress());
        game.Tap("PopupConfirm/Yes");
        // Gives the passage time to begin. Before that, the condition below could already hold and
        // end the wait too early.
        game.Seconds(1);
        game.Until(() => !ScreenHUD.instance!.inScreenTransition && !Hero.OnSpecialNode, 10);
        // The HUD is updated before the road.
        game.Steps();
    }

    [Fact]
    public void A_portal_leads_to_another_area_and_back()
    {
        static bool ShowsBoss() => ScreenHUD.instance!.Object.GetAllInChildren<Transform>().First(part => part.Name == "DistanceBarBoss").Object.ActiveSelf;

        Run(Court, () => UI.activePopup is PopupConfirm);
        var waves = Map.monsterSpawning;
        Assert.True(ShowsBoss());
        StepThrough();
        // The boss on the distance bar belongs to the first road: it is hidden at the well and
        // must be back after the return.
        Assert.Equal((Well, true, false), (Map.currentArea!.id, Map.OnDetour, ShowsBoss()));
        FightOn(() => UI.activePopup is PopupConfirm, 90);
        // A player who declines is asked again later.
        game.Until(() => !UI.TransitionInProgress());
        game.Tap("PopupConfirm/No");
        // Lets the declined question disappear, so that the next wait is for a new one and not for
        // this.
        game.Seconds(2);
        FightOn(() => UI.activePopup is PopupConfirm, 90);
        StepThrough();
        Assert.Equal((Court, false, false, true), (Map.currentArea!.id, Map.OnDetour, Hero.OnSpecialNode, ShowsBoss()));
        Assert.Same(waves, Map.monsterSpawning);
    }

    [Fact]
    public void A_sign_leads_to_a_discovered_minigame_and_back()
    {
        PlayerManager.DiscoverMinigame(0, null);
        // The condition holds at once, so the road is only launched. The warp then puts the hero
        // where the sign is.
        Run(TollRoad, () => true);
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(Turning)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        game.Seconds(8);
        game.Tap("SignRight");
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenMiniEntrance) && !UI.TransitionInProgress(), 20);
        Assert.True(Map.OnDetour);
        game.Tap("SubScreenMiniEntrance/Leave");
        game.Until(() => !Map.OnDetour);
        // Leaving brings the hero back to the same node, where he is asked again and now goes
        // left, on along the road.
        Assert.Equal(Turning, Hero.onSection!.currentNode!.id);
        game.Seconds(8);
        game.Tap("SignLeft");
        FightOn(() => !Hero.OnSpecialNode, 30);
    }

    [Fact]
    public void A_road_that_was_renumbered_keeps_its_stars_and_visits()
    {
        var profile = new PlayerData();
        profile.mapCompletion.completedAreas.Add(new MapInfo.Area { areaId = 7 });
        profile.mapCompletion.collectedSlotSpins.Add(7);
        profile.areaData.areaInfo = [new AreaInfo { areaId = 7, visitCount = 3 }, new AreaInfo { areaId = 8 }];
        // SetData renumbers inside the profile it is given: 7 becomes 10 in the three lists, while
        // 8 and the order stay as they were.
        PlayerManager.SetData(profile);
        Assert.NotNull(profile.mapCompletion.GetCompletedArea(10));
        Assert.Equal([10], profile.mapCompletion.collectedSlotSpins);
        Assert.Equal([10, 8], profile.areaData.areaInfo.Select(info => info.areaId));
    }
}
