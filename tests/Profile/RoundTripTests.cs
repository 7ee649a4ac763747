using Emberway.Engine;

namespace Emberway.Tests.Profile;

public sealed class RoundTripTests : ProfileTest
{
    [Fact]
    public void A_full_profile_is_unchanged_after_saving_and_loading()
    {
        StartSaved();
        Fill();
        PlayerManager.SavePlayerData(toCloud: false);
        var before = Json.Write(PlatformManager.saveData);
        var (number, follows) = (PlatformManager.saveData!.saveNumber, PlatformManager.saveData.follows);

        Start();
        Assert.Equal(before, Json.Write(PlatformManager.saveData));
        PlayerManager.SavePlayerData(toCloud: false);
        // Only these two differ from save to save.
        (PlatformManager.saveData!.saveNumber, PlatformManager.saveData.follows) = (number, follows);
        Assert.Equal(before, Json.Write(PlatformManager.saveData));

        Assert.True(PlayerManager.areaData.HasVisitedArea(4));
        Assert.Equal(3, PlayerManager.monsterMastery.GetKillCount(7));
        Assert.Equal(2, PlayerManager.GetFavouriteItem()!.id);
        Assert.True(PlayerManager.dungeonData.HasDiscoveredDungeon((int)DungeonId.ForestTemple));
        Assert.Equal(5, PlayerManager.GetClassInstance(CharacterClass.Mage)!.GetWeapon()!.gearDefId);
        Assert.True(SeenFlags.HasSeen(SeenFlag.firstGear | (SeenFlag)(1UL << 50)));
    }

    static void Fill()
    {
        PlayerManager.ModifyGold(1234, false);
        PlayerManager.ModifyGems(56);
        PlayerManager.AddHealthPotion(2);
        PlayerManager.AddGearInstance(
            new GearInstance
            {
                gearDefId = 5,
                rarity = Rarity.Rare,
                level = 3,
                randomRoll = 40,
            }
        );
        PlayerManager.AddItems(new ItemInst { itemDefId = 1, count = 3 }, setNewFlag: true, tryToEquip: true, refreshEquipCount: true);
        PlayerManager.AddItems(new ItemInst { itemDefId = 2, count = 2 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        PlayerManager.AddToolInstance(
            new ToolInst
            {
                toolDefId = 1,
                level = 2,
                equippedModDefId = 9,
            },
            true
        );
        PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = 3, active = true });
        PlayerManager.AddChestInstance(new ChestInst { defId = 2, level = 4 });
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = 0 });
        PlayerManager.AddClassInstance(
            new CharacterClassInst
            {
                classDefId = CharacterClass.Mage,
                level = 12,
                currentXp = 3.5f,
                abilities =
                [
                    new AbilityInst
                    {
                        abilityDefId = 8,
                        level = 2,
                        enchantments = [new EnchantmentInst { id = 1, level = 1 }],
                    },
                ],
                relics = [new RelicInst { defId = 6, level = 2 }],
            }
        );
        PlayerManager.GetClassInstance(CharacterClass.Mage)!.Equip(EquipSlotType.Weapon, 0, 5);
        PlayerManager.playerAchievements.ModProgress(Achieve.Hero, 12);
        PlayerStatManager.IncrementStat(PlayerStat.TotalDistance, 5_000_000_000);
        PlayerManager.areaData.VisitArea(4);
        PlayerManager.monsterMastery.Init([new MonsterStats { monsterId = 7, killCount = 3 }]);
        PlayerManager.IncreaseUsageCount(UsageType.Items, 2, 1);
        PlayerManager.DiscoverDungeon(DungeonId.ForestTemple, null);
        PlayerManager.DiscoverMinigame(2, null);
        PlayerManager.AddNewGearData(5, true);
        SeenFlags.SetSeenFlag(SeenFlag.firstGear | (SeenFlag)(1UL << 50), true);
        Data.mapCompletion.completedAreas.Add(
            new MapInfo.Area { areaId = 4, completions = [new MapInfo.Completion { difficulty = MapModeDifficulty.Hard, completionCount = 2 }] }
        );
        Data.freeItems = new FreeItemsInst { opportunities = [new RewardDef { rewardType = RewardType.Gold, amount = 100 }] };
    }

    [Fact]
    public void Missing_profile_records_are_not_created_by_loading()
    {
        StartSaved();
        Start();

        Assert.Null(Data.freeItems);
        Assert.Null(Data.loginCompletion);
    }

    [Fact]
    public void The_first_of_two_profile_entries_with_the_same_id_is_kept()
    {
        StartSaved();
        Data.characterData = [.. Data.characterData, new CharacterClassInst { classDefId = CharacterClass.Adventurer, level = 50 }];
        Data.chests = [new ChestInst { id = 3, level = 1 }, new ChestInst { id = 3, level = 2 }];
        Data.newGearData = [new NewGearData { gearDefId = 5, isNew = true }, new NewGearData { gearDefId = 5 }];
        Data.perks = [new PlayerPerkInst { perkDefId = 3, active = true }, new PlayerPerkInst { perkDefId = 3 }];

        PlayerManager.SetData(Data);

        Assert.Equal(1, PlayerManager.PlayerLevel);
        Assert.Equal(1, PlayerManager.GetChestInst(3)!.level);
        Assert.True(PlayerManager.NewWeapon);
        Assert.Equal(1, PlayerManager.GetNumberOfActivePerks());
    }

    [Fact]
    public void A_class_switched_off_by_the_content_is_not_lost()
    {
        StartSaved();
        PlayerManager.AddClassInstance(new CharacterClassInst { classDefId = CharacterClass.Rogue, level = 30 });
        PlayerManager.SavePlayerData(toCloud: false);

        DefManager._disabledClassDefs = new() { [CharacterClass.Rogue] = new CharacterClassDef() };
        Start();
        Assert.Null(PlayerManager.GetClassInstance(CharacterClass.Rogue));
        PlayerManager.SavePlayerData(toCloud: false);

        DefManager._disabledClassDefs = [];
        Start();
        Assert.Equal(30, PlayerManager.GetClassInstance(CharacterClass.Rogue)!.level);
    }

    [Fact]
    public void A_new_player_has_the_first_gear_on()
    {
        Start();

        PlayerManager.RefreshDisplayData();

        var slots = PlayerManager.CurrentClassInst!.slots;
        Assert.Equal(12, slots.Values.Sum(ofType => ofType.Length));
        Assert.Equal([0L, 288, 268, -1], PlayerManager.CurrentClassInst.GetGearSlots().Select(slot => slot.defId));
        Assert.Equal([1L, 2, 3], PlayerManager.GetAllGear().Select(gear => gear.id));
        Assert.Equal((0, 288, 268), (PlayerManager.displayData.weaponDefId, PlayerManager.displayData.armorDefId, PlayerManager.displayData.helmetDefId));
    }
}
