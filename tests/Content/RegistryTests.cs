using Emberway.Engine;

namespace Emberway.Tests.Content;

/// <summary>The game's own content, with single files replaced by small ones.</summary>
public sealed class RegistryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway").FullName;

    public RegistryTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "defs"));
        Resources.AddRoot(folder);
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
    }

    public void Dispose()
    {
        Launcher.Stop();
        Directory.Delete(folder, true);
    }

    void Load(string file = "", string json = "")
    {
        if (file.Length > 0)
            File.WriteAllText(Path.Combine(folder, "defs", file + ".json"), json);
        DefManager.LoadAllDefs(true);
    }

    [Fact]
    public void All_definition_files_load()
    {
        Load();
        Assert.Equal(16, DefManager._gearSubtypeToEquipAttributeMap.Count);
        Assert.NotEmpty(OrvDefinition.GetDefs<Wave>());
    }

    [Fact]
    public void Disabled_gear_is_not_loaded_and_the_rest_is_sorted()
    {
        Load(
            "GearDefDataFile",
            """{ "gearDefs": [ { "id": 1, "type": 2, "sortOrder": 9, "enabled": true }, { "id": 2, "type": 2, "sortOrder": 4, "enabled": true }, { "id": 3, "type": 2 } ] }"""
        );

        Assert.Equal([2, 1], DefManager.GetGearDefsOfType(GearType.Weapon).Select(gear => gear.id));
        Assert.Null(DefManager.GetGearDef(3));
        Assert.Equal(2, DefManager.GetGearDefCount());
        Assert.Empty(DefManager.GetGearDefsOfType(GearType.Helmet));
    }

    [Fact]
    public void Definitions_are_read_again_only_when_the_load_is_forced()
    {
        Load("GearDefDataFile", """{ "gearDefs": [ { "id": 1, "enabled": true } ] }""");
        File.WriteAllText(Path.Combine(folder, "defs", "GearDefDataFile.json"), "{}");

        DefManager.LoadAllDefs(false);
        Assert.NotNull(DefManager.GetGearDef(1));
        DefManager.LoadAllDefs(true);
        Assert.Null(DefManager.GetGearDef(1));
    }

    [Theory]
    [InlineData("ItemDefs", "{ \"itemDefs\": [\n { \"id\": 7 },\n { \"id\": 8 },\n { \"id\": 7 } ] }", 4, "7 twice")]
    [InlineData("ItemDefs", "{ \"itemDefs\": [\n { \"id\": \"seven\" } ] }", 2, "itemDefs[0].id")]
    [InlineData("ItemDefs", "", 0, "missing or empty")]
    [InlineData("FishingDefs", "", 0, "missing or empty")]
    [InlineData("GlobalPlayerData", "{ \"maxGold\": 1,\n \"maxGold\": 2 }", 2, "maxGold")]
    [InlineData("GlobalGearValues", "{ \"weaponStats\": [ {},\n {} ] }", 2, "Sword twice")]
    public void Faulty_content_ends_the_load_with_its_place_and_reason(string file, string json, int line, string reason)
    {
        var error = Assert.Throws<ContentException>(() => Load(file, json));
        Assert.Equal(($"defs/{file}.json", line), (error.Path, error.Line));
        Assert.Contains(reason, error.Reason);
    }

    [Fact]
    public void A_duplicate_key_item_keeps_its_first_definition_and_both_category_entries()
    {
        Load(
            "KeyItemDefs",
            """{ "defs": [ { "id": 1, "category": 1, "categoryPosition": 2, "value": 5 }, { "id": 1, "category": 1, "categoryPosition": 1 }, { "id": 2 }, { "id": 3, "category": 1, "disable": true } ] }"""
        );

        Assert.Equal(5, DefManager.GetKeyItemDef(1)?.value);
        Assert.Equal([1, 2], DefManager.keyItemCategories[KeyItemCategory.Wallet].Select(item => item.categoryPosition));
        Assert.NotNull(DefManager.GetKeyItemDef(2));
        Assert.Single(DefManager.keyItemCategories);
        Assert.True(DefManager.IsKeyItemDisabled(3));
    }

    [Fact]
    public void A_tool_modification_is_found_only_under_its_own_type()
    {
        Load("ToolDefs", """{ "megaHammerMods": [ { "id": 4, "cost": 2 }, { "id": 5 } ], "ancientUrnMods": [ { "id": 4, "cost": 1 } ] }""");

        Assert.Equal(1, DefManager.GetToolModDef<ToolModDef>(4)?.cost);
        Assert.Null(DefManager.GetToolModDef<MegaHammerModDef>(4));
        Assert.NotNull(DefManager.GetToolModDef<MegaHammerModDef>(5));
    }

    [Fact]
    public void Only_a_perk_that_is_switched_off_counts_as_disabled()
    {
        Load("PlayerPerkDefs", """{ "perkDefs": [ { "id": 1, "stat": 3, "disable": true }, { "id": 2, "stat": 3 } ] }""");

        Assert.True(DefManager.IsPlayerPerkDisabled(1));
        Assert.Null(DefManager.GetPlayerPerkDef(1));
        Assert.False(DefManager.IsPlayerPerkDisabled(9));
        Assert.True(DefManager.disabledStats[PlayerStat.UseAbilityBladeShot]);
        Assert.Equal([2], DefManager.GetAllPlayerPerkDefs().Select(perk => perk.id));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(7, 2)]
    [InlineData(10, 3)]
    [InlineData(-7, 20)]
    [InlineData(-1, 0)]
    public void The_damage_multiplier_of_monsters_follows_the_level_difference(int difference, float expected)
    {
        Load(
            "MonsterGlobalValues",
            """
            { "positiveLevelModifiers": [ { "levelDifference": 10, "enemyDamageMultiplier": 3 }, { "levelDifference": 0, "enemyDamageMultiplier": 1 }, { "levelDifference": 5, "enemyDamageMultiplier": 2 } ],
              "negativeLevelModifiers": [ { "levelDifference": 2, "enemyDamageMultiplier": 20 } ] }
            """
        );
        Assert.Equal(expected, DefManager.GetMonsterDamageMultiplier(difference));
    }

    [Theory]
    [InlineData(3, 1.25f)]
    [InlineData(-5, 0.7f)]
    [InlineData(0, 1)]
    public void Experience_and_gold_of_monsters_depend_on_their_level(int above, float factor)
    {
        Load(
            "MonsterGlobalValues",
            """
            { "tierValues": [ { "tier": 1, "baseXp": 4, "goldChance": 100, "baseGold": 10, "goldGrowth": 2.5 }, { "tier": 0, "goldChance": 100 } ],
              "xpRewardConfig": { "levelMod": 0.5, "levelPlusBonus": 0.1, "levelPlusBonusMax": 0.25, "levelMinusBonus": 0.1, "levelMinusBonusMax": 0.3 } }
            """
        );
        Game.player = new Player { _classInst = new CharacterClassInst { level = 10 } };

        Assert.Equal((0.5f * (10 + above) + 4) * factor, DefManager.GetMonsterXpReward(MonsterTier.Normal, 10 + above), 4);
        Assert.Equal(17, DefManager.GetMonsterGoldReward(MonsterTier.Normal, 4));
        Assert.Equal(1, DefManager.GetMonsterGoldReward(MonsterTier.Jobber, 4));
    }

    [Fact]
    public void Ability_upgrade_costs_follow_tier_and_level_up_to_the_last_entry()
    {
        Load(
            "AbilityCostsFile",
            """{ "defs": [ { "id": 0, "tier": 1, "upgradeCosts": [ { "cost": 10 }, { "cost": 20 } ] }, { "id": 1, "tier": 2, "upgradeCosts": [ { "cost": 99 } ] } ] }"""
        );
        Assert.Equal(
            [10, 10, 20, 20, 99],
            new[] { (0, 1), (1, 1), (2, 1), (8, 1), (3, 7) }.Select(ask => AI_DefManager.abilityCostData.GetUpgradeCost(ask.Item1, ask.Item2))
        );
    }

    [Fact]
    public void The_shop_offers_only_the_next_expansion_of_each_kind()
    {
        Load(
            "KeyItemDefs",
            """{ "defs": [ { "id": 1, "category": 1, "categoryPosition": 0 }, { "id": 2, "category": 1, "categoryPosition": 1 }, { "id": 5, "category": 3 } ] }"""
        );
        DefManager.OverwriteIAPShopData(Catalogue());

        Assert.Equal([1, 5], DefManager.GetIAPExpansions(-1, -1).Select(offer => offer.keyItemId));
        Assert.Equal([2], DefManager.GetIAPExpansions(1, 5).Select(offer => offer.keyItemId));
        Assert.Empty(DefManager.GetIAPExpansions(2, 5));
    }

    [Fact]
    public void The_servers_catalogue_replaces_the_old_one_only_when_it_is_sound()
    {
        Load();
        DefManager.OverwriteIAPShopData(Catalogue());
        DefManager.OverwriteIAPShopData(null);
        DefManager.OverwriteIAPShopData(new IAPShopDataFile());
        var generous = Catalogue();
        (generous.goldToGemRatio, generous.energyItems) = (0, [new() { gemCost = -5 }]);
        DefManager.OverwriteIAPShopData(generous);

        Assert.Equal([2, 1], DefManager.GetEnabledIAPShopGoldBundles().Select(offer => offer.id));
        Assert.Equal([1, 2], DefManager.GetIAPShopGoldItems().Select(offer => offer.id));
        Assert.Equal([1, 2, 4, 1], new long[] { 1, 10, 14, 0 }.Select(DefManager.GetGemCostForGoldAmount));
        Assert.Equal(int.MaxValue, DefManager.GetGemCostForGoldAmount(long.MaxValue));
        Assert.Equal([0, -1], new[] { IAPShopSectionType.GoldBundles, IAPShopSectionType.Chests }.Select(DefManager.GetIAPShopSectionDisplayOrder));
    }

    [Fact]
    public void Every_list_of_the_server_s_shop_catalogue_may_have_gaps()
    {
        var lists = typeof(IAPShopDataFile).GetFields().Where(field => field.FieldType.IsArray).ToArray();
        var catalogue = Json.Read<IAPShopDataFile>($"{{{string.Join(',', lists.Select(list => $"\"{list.Name}\": [null]"))}}}", "catalogue");
        catalogue.Initialize();
        Assert.All(lists, list => Assert.Empty((Array)list.GetValue(catalogue)!));
    }

    static IAPShopDataFile Catalogue() =>
        new()
        {
            goldToGemRatio = 0.25f,
            sectionDisplayOrder = [IAPShopSectionType.GoldBundles],
            goldItems =
            [
                new()
                {
                    id = 1,
                    goldAmount = 500,
                    enabled = true,
                },
                new()
                {
                    id = 2,
                    goldAmount = 100,
                    enabled = true,
                },
                new() { id = 3 },
                null!,
            ],
            goldExpansionDefs = [new() { keyItemId = 1 }, new() { keyItemId = 2 }],
            invExpansionDefs = [new() { keyItemId = 5 }],
        };
}
