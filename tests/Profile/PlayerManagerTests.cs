/*
 * Checks the rules by which the player's profile changes: gold, items, gear, levels, milestones,
 * achievements, perks and adverts. The constructor starts a saved profile for each test, and the
 * tests then act through the static managers and read the result back. Some first replace
 * definitions in DefManager with small numbers, which must happen before the call that uses them.
 * PlayerManager and Game are static, so state such as the current statistics is put back at the
 * end.
 */
namespace Emberway.Tests.Profile;

public sealed class PlayerManagerTests : ProfileTest
{
    public PlayerManagerTests() => StartSaved();

    /// <summary>
    /// The wallet only limits gains. Gold that is already above it, such as 1200, isn't cut and can
    /// still be spent, and a sum beyond the largest int stops there instead of becoming negative.
    /// </summary>
    [Theory]
    [InlineData(990, 50, false, 1000)]
    [InlineData(1000, 50, false, 1000)]
    [InlineData(1200, 50, false, 1200)]
    [InlineData(1200, -50, false, 1150)]
    [InlineData(990, 50, true, 1040)]
    [InlineData(int.MaxValue, 50, true, int.MaxValue)]
    public void Gold_is_capped_by_the_wallet(int had, int added, bool overCap, int has)
    {
        DefManager.globalPlayerDataFile.maxGold = 1000;
        // Going over the cap is allowed here, or the cases that start above 1000 couldn't be set
        // up.
        PlayerManager.ModifyGold(had, true);

        PlayerManager.ModifyGold(added, overCap);

        Assert.Equal(has, PlayerManager.Gold);
        Assert.Equal(has >= 1000, PlayerManager.IsGoldMaxed());
        // Adding nothing exceeds the wallet only if it is already overfull, so exactly 1000 is
        // maxed but not exceeded.
        Assert.Equal(has > 1000, PlayerManager.AddingAmountWillExceedWallet(0));
    }

    [Fact]
    public void Gold_and_gems_earned_in_a_run_are_counted()
    {
        Game.currentStats = new GameStats();
        PlayerManager.ModifyGold(100, false);
        PlayerManager.ModifyGems(3);
        // A loss lowers the count as well: 3 - 1 leaves 2 gems earned.
        PlayerManager.ModifyGems(-1);
        Assert.Equal((100, 2), (Game.currentStats.goldEarned, Game.currentStats.gemsEarned));
        // Without this, later tests would still seem to be in a run.
        Game.currentStats = null;
    }

    [Fact]
    public void Item_stacks_grow_to_their_limit_and_never_shrink_when_items_are_added()
    {
        PlayerManager.AddItems(new ItemInst { itemDefId = 1, count = 4 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        PlayerManager.AddItems(new ItemInst { itemDefId = 1, count = 3 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        // 4 + 3 would be 7, but the stack of item 1 ends at 5.
        Assert.Equal(5, PlayerManager.GetItemInstance(1)!.count);

        PlayerManager.AddItems(new ItemInst { itemDefId = 2, count = 12 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        PlayerManager.AddItems(new ItemInst { itemDefId = 2, count = 1 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        // A stack that starts with 12 pieces keeps them, and one more neither adds to it nor cuts
        // it back to a limit.
        Assert.Equal(12, PlayerManager.GetItemInstance(2)!.count);
    }

    [Fact]
    public void Only_consumables_are_used_up_in_the_inventory()
    {
        var bomb = new ItemInst { itemDefId = 1, count = 1 };
        var book = new ItemInst { itemDefId = 2, count = 1 };
        PlayerManager.AddItems(bomb, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        PlayerManager.AddItems(book, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);

        PlayerManager.UseConsumable(bomb);
        PlayerManager.UseConsumable(book);

        // Item 1 still has its piece after the call, while item 2 has lost its last one and is
        // removed from the inventory.
        Assert.True(PlayerManager.HasItemCount(1, 1));
        Assert.Null(PlayerManager.GetItemInstance(2));
    }

    [Fact]
    public void Gear_of_one_definition_is_owned_once_and_has_a_unique_id()
    {
        PlayerManager.AddGearInstance(new GearInstance { gearDefId = 5, level = 3 });
        PlayerManager.AddGearInstance(new GearInstance { gearDefId = 5, level = 9 });

        // The second piece is ignored and doesn't raise the level of the first from 3 to 9. It
        // uses up no id either: the three pieces of the new profile and this one have 1 to 4.
        Assert.Equal(3, PlayerManager.GetGearById(5)!.level);
        Assert.Equal([1L, 2, 3, 4], PlayerManager.GetAllGear().Select(gear => gear.id));
        Assert.Equal(3, PlayerManager.GearPowerLevel);
    }

    [Fact]
    public void Deleted_gear_leaves_every_class_that_wore_it()
    {
        PlayerManager.AddClassInstance(new CharacterClassInst { classDefId = CharacterClass.Mage });
        // A second class wears the same weapon, so that the deletion has to look beyond the
        // current class.
        PlayerManager.GetClassInstance(CharacterClass.Mage)!.Equip(EquipSlotType.Weapon, 0, 0);

        PlayerManager.DeleteGearInstance(PlayerManager.GetGearById(0)!, null);

        Assert.All(PlayerManager.AllClassInstances(), inst => Assert.Null(inst.GetWeapon()));
        // The display data keeps its own copy of the weapon, where -1 means none.
        Assert.Equal(-1, PlayerManager.displayData.weaponDefId);
    }

    [Fact]
    public void Chests_take_slots_of_the_gear_inventory()
    {
        // One row makes five slots, so few that a single chest decides the answers below.
        DefManager.globalPlayerDataFile.gearInventoryRows = [.. Enumerable.Repeat(new GearInventoryRowDef(), 1)];
        Assert.Equal(5, PlayerManager.MaxGearInventorySpace());
        Assert.True(PlayerManager.HasEnoughRoomForNewGear(3));

        PlayerManager.AddChestInstance(new ChestInst());

        Assert.False(PlayerManager.HasEnoughRoomForNewGear(3));
        Assert.True(PlayerManager.HasEnoughRoomForNewGear(2));
    }

    [Fact]
    public void Gear_unlocked_by_a_level_is_marked_as_new_until_it_was_seen()
    {
        // The two parts are the steps to level 2 and to level 3.
        PlayerManager.AddXp(100 + 200, false);
        Assert.Equal(3, PlayerManager.PlayerLevel);
        Assert.True(PlayerManager.NewWeapon);

        PlayerManager.ClearNewGearDataFlag(5);
        Assert.False(PlayerManager.NewWeapon);
        // The unlocks are checked again at the same level, which must not mark gear that was
        // already seen.
        PlayerManager.CheckForNewUnlocks();
        Assert.False(PlayerManager.NewWeapon);
    }

    /// <summary>
    /// Level 12 lies between the milestones 10 and 20, so the progress is (12 - 10) / (20 - 10) =
    /// 0.2, while the text shows the plain 12/20. Beyond the last milestone both stay at its value.
    /// </summary>
    [Theory]
    [InlineData(3, 5, 0, 0.6f, "3/5")]
    [InlineData(12, 20, 10, 0.2f, "12/20")]
    [InlineData(25, 20, 20, 1f, "20/20")]
    public void Milestone_progress_counts_from_the_last_one_to_the_next(int abilityLevel, int next, int owned, float progress, string text)
    {
        DefManager.globalPlayerDataFile.abilityMilestones = [new() { requirement = 5 }, new() { requirement = 10 }, new() { requirement = 20 }];
        PlayerManager.CurrentClassInst!.abilityInstances[1] = new AbilityInst { level = abilityLevel };

        PlayerManager.GetProgressForMilestones(
            GenericMilestone.Type.Ability,
            out _,
            out var current,
            out var highest,
            out _,
            out _,
            out var done,
            out var shown,
            out _,
            true
        );

        // Before the first milestone is reached there is no highest one, and null is compared as
        // 0.
        Assert.Equal((next, owned), (current!.requirement, highest?.requirement ?? 0));
        Assert.Equal(progress, done, 0.001f);
        Assert.Equal(text, shown);
    }

    [Fact]
    public void Achievement_progress_ends_at_the_last_goal_and_rewards_are_due_for_each_level()
    {
        var achievements = PlayerManager.playerAchievements;
        achievements.ModProgress(Achieve.Hero, 30);

        var hero = achievements.GetAchieve((int)Achieve.Hero)!;
        Assert.Equal(2, hero.CheckCurrentLevelFromProgress());
        // The goals are 10, 25 and 50, and each level counts from the goal before it: 30 / 10, (30
        // - 10) / 15 and (30 - 25) / 25. Level 3 has no further goal and gives 0.
        Assert.Equal([3f, 20 / 15f, 0.2f, 0], Enumerable.Range(0, 4).Select(level => hero.GetProgressOnLevel(level)));

        // The rewards up to the reached level are collected, so nothing is due until the progress
        // reaches the last goal.
        hero.rewardedLevel = 2;
        Assert.False(achievements.AreAnyAchievementsReadyToCollect(out _));
        achievements.ModProgress(Achieve.Hero, int.MaxValue);
        // The huge gain ends at the last goal, 50, without an overflow.
        Assert.Equal(50, hero.progress);
        Assert.True(achievements.AreAnyAchievementsReadyToCollect(out var ready));
        Assert.Same(hero, ready);
        hero.rewardedLevel = 3;
        Assert.False(achievements.AreAnyAchievementsReadyToCollect(out _));
    }

    [Fact]
    public void A_statistic_that_reaches_its_goal_earns_its_perk_once()
    {
        DefManager._allPlayerPerkDefs =
        [
            new()
            {
                id = 3,
                stat = PlayerStat.TotalDistance,
                amount = 100,
            },
        ];
        var earned = new List<int>();
        PlayerStatManager.OnPerkEarned += def => earned.Add(def.id);

        // The sum goes from 99 to 100 and 101. Only the step that reaches the goal raises the
        // event.
        PlayerStatManager.IncrementStat(PlayerStat.TotalDistance, 99);
        PlayerStatManager.IncrementStat(PlayerStat.TotalDistance, 1);
        PlayerStatManager.IncrementStat(PlayerStat.TotalDistance, 1);
        Assert.Equal([3], earned);

        PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = 3 });
        // A perk counts as earned only until the player owns an instance of it.
        Assert.Empty(PlayerStatManager.GetEarnedPerks());
    }

    [Fact]
    public void The_last_ten_adverts_are_remembered()
    {
        for (var i = 0; i < 11; i++)
        {
            // A second between the adverts gives each its own timestamp, so that the last entry
            // can be recognized as the newest. The eleventh pushes one out.
            now = now.AddSeconds(1);
            PlayerManager.TrackRewardedAdWatch();
        }

        Assert.Equal(10, Data.trackRewardedAdWatchTimestamps.Count);
        Assert.Equal(ServerManager.CurrentUnixTime, Data.trackRewardedAdWatchTimestamps[^1]);
    }
}
