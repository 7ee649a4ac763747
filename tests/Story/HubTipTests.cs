using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Story;

/// <summary>Tips that guide a player in the hub to ways of getting stronger, each shown once.</summary>
public sealed class HubTipTests : PopupTest
{
    const int Staff = 3;

    void ComeHome()
    {
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        Game.currentStartGameParams = new StartGameParams(
            StartGameType.MapMode,
            zone.areas[0].def,
            zone.areas[0].difficulties[0],
            zone.areas[0],
            zone,
            StartGameEntryPoint.MapMode
        )
        {
            showWallCrumbleIfComplete = false,
        };
        ScreenGame.innerScreenToDefaultTo = InnerScreenType.InnerScreenBattle;
        UI.activeScreen!.Init();
        game.Steps(3);
    }

    /// <summary>Taps where the finger points until the tip is over, and returns the number of taps.</summary>
    int Follow()
    {
        var taps = 0;
        for (; ; taps++)
        {
            game.Until(() => !UI.IsShowingPopup() || Scene.Find("TapButton") is not null, 20);
            if (!UI.IsShowingPopup())
                return taps;
            game.Steps(2);
            var note = UIBounds.Absolute(TestGame.Find("PopupTip/IconContainer/BG").Transform);
            Assert.InRange(note.Center.Y, note.Extents.Y - 1, 1 - note.Extents.Y);
            game.Tap("PopupTip/TapButton");
        }
    }

    [Theory]
    [InlineData(6)]
    [InlineData(5)]
    public void The_first_ability_is_put_into_the_first_slot(int ability)
    {
        Wearer.TryAddingAbilities([ability], false);
        (Wearer.level, Wearer.skillPoints) = (3, 2);
        ComeHome();
        Assert.Equal(InnerScreenType.InnerScreenPlayer_V3, ScreenGame.selectedInnerScreen!.type);
        Assert.Equal(3, Follow());
        Assert.Equal((ability, false), (Wearer.GetInstanceIdForSlot(EquipSlotType.Ability, 0), SeenFlags.HasSeen(SeenFlag.firstSkill)));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_tip_for_the_first_skill_point_comes_once_and_from_level_three_on()
    {
        (Wearer.level, Wearer.skillPoints) = (2, 2);
        Wearer.TryAddingNewSkills();
        ComeHome();
        Assert.Equal(0, Follow());
        Wearer.level = 3;
        ComeHome();
        Assert.Equal((2, 1), (Follow(), Wearer.skillPoints));
        UI.activeSubscreen!.Close();
        game.Until(() => !UI.IsShowingSubscreen());
        ComeHome();
        Assert.Equal(0, Follow());

        // Whoever has learnt a skill with one class knows how it is done with the next.
        SeenFlags.SetSeenFlag(SeenFlag.firstSkill, false);
        SeenFlags.SetSeenFlag(SeenFlag.firstAbility, true);
        PlayerManager.AddClassInstance(Game.NewClass(CharacterClass.Mage));
        PlayerManager.TrySwitchCharacter(CharacterClass.Mage);
        (Wearer.level, Wearer.skillPoints) = (6, 5);
        Wearer.TryAddingNewSkills();
        ComeHome();
        for (game.Seconds(2); UI.activePopup is { subType: not UISubType.PopupTip }; game.Seconds(2))
            game.Tap(Key.Escape);
        Assert.False(SeenFlags.HasSeen(SeenFlag.firstSkill));
    }

    [Fact]
    public void Gold_leads_to_an_affordable_weapon_that_is_better_than_the_equipped_one()
    {
        PlayerManager.ModifyGold(400, false);
        ComeHome();
        Assert.Equal(0, Follow());
        Wearer.level = 6;
        ComeHome();
        Assert.Equal(2, Follow());
        game.Steps(2);
        var (offered, before) = (SubScreenGear_V3.instance!.selected!.def, InnerScreenPlayer_V3.GetDPS(Game.player));
        game.Tap("SubScreenGear_V3/BuyButton");
        Assert.Equal((offered.id, 400 - offered.goldCost), (Wearer.GetWeapon()!.gearDefId, PlayerManager.Gold));
        Assert.True(InnerScreenPlayer_V3.GetDPS(Game.player) > before);
    }

    /// <summary>The staff is the faster weapon, but a player who has upgraded the axe sees more attack on that.</summary>
    [Theory]
    [InlineData(0, Staff)]
    [InlineData(4, null)]
    public void The_weapon_tip_does_not_suggest_less_attack_than_the_upgraded_weapon_has(int upgrades, int? offered)
    {
        const int Axe = 39;
        Own(Axe).upgradeLevel = upgrades;
        Wearer.Equip(EquipSlotType.Weapon, 0, Axe);
        Wearer.level = 12;
        Game.player.RefreshAttributes();
        PlayerManager.ModifyGold(DefManager.GetGearDef(Staff)!.goldCost, false);
        Assert.Equal(offered, InnerScreenPlayer_V3.BestWeaponToBuy()?.id);
    }

    [Fact]
    public void Rewards_are_shown_before_a_hub_tip_starts()
    {
        Wearer.TryAddingAbilities([6], true);
        ComeHome();
        Opened(UISubType.PopupNewThing);
        Assert.False(SeenFlags.HasSeen(SeenFlag.firstAbility));
        UI.activePopup!.Close();
        Opened(UISubType.PopupTip);
        Assert.Equal(3, Follow());
    }

    [Fact]
    public void Hub_tips_do_not_start_on_the_raid_tab()
    {
        Wearer.level = 12;
        Wearer.TryAddingAbilities([6], true);
        ComeHome();
        Opened(UISubType.PopupNewThing);
        ScreenGame.TryShowingRaidPopup();
        UI.activePopup!.Close();
        Opened(UISubType.PopupEventInfo);
        game.Seconds(2);
        game.Tap("PopupEventInfo/GoButton");
        game.Seconds(2);
        Assert.Equal(
            (InnerScreenType.InnerScreenEvent, false, false),
            (ScreenGame.selectedInnerScreen!.type, UI.IsBusyWithPopups(), SeenFlags.HasSeen(SeenFlag.firstAbility))
        );
    }

    [Fact]
    public void A_tip_with_nothing_to_point_at_ends()
    {
        (Wearer.level, Wearer.skillPoints) = (3, 1);
        Wearer.ResetSkills([]);
        ComeHome();
        Assert.Equal((1, 1), (Follow(), Wearer.skillPoints));
    }

    [Fact]
    public void A_defeat_by_the_first_boss_brings_advice_before_the_tip_for_new_classes()
    {
        TipManager.Reset();
        Wearer.level = 8;
        PlayerManager.CheckForNewClasses();
        PlayerManager.monsterMastery.KilledByMonster(MonsterDefs.ID_ONE_TOOTH);
        Game.currentStats = new GameStats { killedBy = Game.Def.MonsterDefs.GetDefOfId(MonsterDefs.ID_ONE_TOOTH) };
        Game.currentStats.sessionStats.endType = BattleSessionEndType.Death;
        ComeHome();
        Opened(UISubType.PopupDialog);
        game.Until(() => PopupDialog.showingDialogEnd);
        Assert.Equal(Game.TEXT("ui_boss_advice_0_0"), TestGame.Find("PopupDialog/TextCmp/CharTalk").Get<UILabel>()!.Text.Replace('\n', ' '));
        CloseAll();
        Assert.False(TipManager.HasSeenTip(TipType.ClassesInfo) || TipManager.IsTipActive(TipType.ClassesInfo));

        // After other runs, the new class has its turn among the lessons.
        Game.currentStats.sessionStats.endType = BattleSessionEndType.Unknown;
        for (var visits = 0; !TipManager.HasSeenTip(TipType.ClassesInfo); visits++)
        {
            Assert.InRange(visits, 0, 6);
            ComeHome();
            Assert.False(UI.IsPopupActive(UISubType.PopupDialog) && !TipManager.IsTipActive());
            CloseAll();
        }
    }

    [Fact]
    public void Players_who_have_looked_at_gear_and_taken_a_reward_alone_are_not_led_there()
    {
        TipManager.Reset();
        PlayerManager.playerAchievements.ModProgress(Achieve.DistanceRunner, DefManager.GetAchieveDef((int)Achieve.DistanceRunner)!.goals[0]);
        UI.SubScreenRequests.Enqueue(new HandbookRequest(HandbookTab.Achievements));
        game.Until(() => UI.activeSubscreen is { state: UIBase.State.Active });
        foreach (var (row, _) in DefManager.achievementDefList.Index())
            InnerScreenBook.instance!.OnClickAchieveSlot(row);
        game.Until(() => TipManager.HasSeenTip(TipType.AchievementReady));
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingSubscreen());
        UI.SubScreenRequests.Enqueue(new SubScreenPlayer_V3.Content(SubScreenPlayer_V3.List.Things));
        game.Until(() => UI.activeSubscreen is { state: UIBase.State.Active });
        game.Tap("CmpInventoryItem/Bg");
        Opened(UISubType.PopupGearDetails);
        Assert.True(TipManager.HasSeenTip(TipType.GearDetails));
    }

    /// <summary>Reads and leaves everything that the hub has to say.</summary>
    void CloseAll()
    {
        for (game.Seconds(1); UI.IsBusyWithPopups() || TipManager.IsTipActive() || UI.IsShowingSubscreen(); game.Seconds(0.7f))
            game.Tap(Key.Escape);
    }
}
