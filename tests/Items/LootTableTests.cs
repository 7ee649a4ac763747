namespace Emberway.Tests.Items;

public sealed class LootTableTests : LootTest
{
    static readonly DamageData Blow = new();

    [Fact]
    public void Loot_rolls_follow_their_weights()
    {
        var table = Table("", Entry(LootItemTypes.smDropletHP, 3), Entry(LootItemTypes.smDropletAP, 0), Entry(LootItemTypes.None, 1));

        var rolls = Enumerable.Range(0, 2000).Select(_ => table.TableRoll()!.type).CountBy(type => type).ToDictionary();

        Assert.Equal([LootItemTypes.None, LootItemTypes.smDropletHP], rolls.Keys.Order());
        Assert.InRange(rolls[LootItemTypes.smDropletHP], 1400, 1600);
        Assert.Null(Table("").TableRoll());
        Assert.Equal(LootItemTypes.smDropletHP, Table("", Entry(LootItemTypes.smDropletHP, 0), Entry(LootItemTypes.smDropletAP, 0)).TableRoll()!.type);
    }

    [Fact]
    public void Loot_bonuses_of_the_hero_change_a_copy_of_the_table()
    {
        hero.superAbility = null;
        Have(Attrib.LootScore, 30);
        Have(Attrib.BetterQualityRareLoot, 0.5f);
        Have(Attrib.HPDropletWeightIncrease, 2);
        Have(Attrib.AllDropletWeightIncrease, 3);
        Have(Attrib.DropletDropChanceInc, 60);
        Have(Attrib.ApDropletIncreaseEnemyKOByLightDamage, 4);
        Item[] items =
        [
            Entry(LootItemTypes.smDropletHP, 10),
            Entry(LootItemTypes.lgDropletAP, 1),
            Entry(LootItemTypes.smDropletSuper, 10),
            Entry(LootItemTypes.gearMagic, 4),
            Entry(LootItemTypes.gearRare, 5),
            Entry(LootItemTypes.gearMythic, 0),
            Entry(LootItemTypes.None, 53),
        ];
        var table = Table("", items);
        var copy = table.Clone();

        LootTableData.ModifyLootTableForPlayer(copy, hero, new DamageData { damageElement = DamageElement.Light });

        (LootItemTypes, int)[] expected =
        [
            (LootItemTypes.smDropletHP, 30),
            (LootItemTypes.lgDropletAP, 16),
            (LootItemTypes.gearMagic, 34),
            (LootItemTypes.gearRare, 7),
            (LootItemTypes.None, 53),
        ];
        Assert.Equal(expected, copy.items.Select(item => (item.type, item.itemWeight)));
        Assert.Equal([10, 1, 10, 4, 5, 0, 53], table.items.Select(item => item.itemWeight));
    }

    [Fact]
    public void Loot_score_has_no_effect_without_the_bonus_for_rare_loot()
    {
        Have(Attrib.LootScore, 30);
        Have(Attrib.Luck, 0);
        var table = Table("", Entry(LootItemTypes.gearMagic, 4));

        LootTableData.ModifyLootTableForBetterRareItems(table, hero);

        Assert.Equal(4, table.items[0].itemWeight);
    }

    [Theory]
    [InlineData(false, false, false, true, 1)]
    [InlineData(true, false, true, false, 1)]
    [InlineData(true, false, false, true, 0.5f)]
    [InlineData(false, true, true, false, 0)]
    [InlineData(false, true, false, true, 1)]
    public void Some_loot_tables_need_a_strong_monster_or_a_lucky_kill(bool needsLevel, bool needsLuck, bool strong, bool lucky, float share)
    {
        var table = Table("", Entry(LootItemTypes.gearCommon, 1));
        (table.reqMonsterLevel, table.reqRandomTierRoll) = (needsLevel, needsLuck);
        List<Item> rolled = [];

        for (var i = 0; i < 400; i++)
            LootTableData.TableRoll(table, rolled, hero, new MonsterDef(), Blow, strong, lucky);

        Assert.InRange(rolled.Count / 400f, share - 0.1f, share + 0.1f);
    }

    [Theory]
    [InlineData(LootTableRuleType.OnlyBosses, MonsterSubType.Boss, 7, true)]
    [InlineData(LootTableRuleType.OnlyBosses, MonsterSubType.Knight, 7, false)]
    [InlineData(LootTableRuleType.SpecificMonsterIds, MonsterSubType.Knight, 7, true)]
    [InlineData(LootTableRuleType.SpecificMonsterIds, MonsterSubType.Boss, 8, false)]
    public void A_loot_table_can_be_limited_to_some_monsters(LootTableRuleType type, MonsterSubType kind, int id, bool passes)
    {
        var table = Table("", Entry(LootItemTypes.gearCommon, 1));
        table.rules.Add(new LootTableRule { type = type, values = [3, 7] });

        Assert.Equal(passes, table.DoesTablePass(new MonsterDef { id = id, subtype = kind }));
    }

    [Fact]
    public void Tools_can_read_and_edit_the_tables()
    {
        Assert.Contains(LootTableData.Load().tables, saved => saved is { name: "BasicDroplet", items.Count: > 0 });
        var data = new LootTableData { tables = [new() { id = 0 }, new() { id = 2 }] };

        data.AddTable(LootTableType.Area);
        data.AddTable(LootTableType.SlotMachine);
        data.RemoveTable(0);

        Assert.Equal(
            [(1, LootTableType.Area), (2, LootTableType.Monster), (3, LootTableType.SlotMachine)],
            data.tables.Select(table => (table.id, table.type))
        );
        var table = Table("", Entry(LootItemTypes.gearCommon, 3), Entry(LootItemTypes.gearRare, 5), Entry(LootItemTypes.gearMagic, 4));
        table.AddItem();
        table.RemoveItem(0);
        table.CalculateTotals();
        Assert.Equal((3, 9, 5), (table.items.Count, table.totalRange, table.maxHeight));
        table.RemoveLastRule();
        table.AddRule();
        table.rules[0].RemoveValue();
        table.rules[0].AddValue();
        Assert.Equal([0], Assert.Single(table.rules).values);
    }

    [Fact]
    public void Drop_weights_can_be_read_in_a_spreadsheet()
    {
        var tier = new MonsterTierRandomDropTable { rows = [new() { level = 1, basicWeight = 100 }, new() { level = 11, rareWeight = 20 }] };

        var lines = tier.ToCSV().Split("\r\n");

        Assert.Equal((100, "1\t100\t0\t0\t0\t0", "6\t50\t0\t10\t0\t0", ""), (lines.Length, lines[0], lines[5], lines[^1]));
    }

    [Theory]
    [InlineData(0, 100, 0)]
    [InlineData(1, 100, 0)]
    [InlineData(6, 50, 10)]
    [InlineData(11, 0, 20)]
    [InlineData(90, 0, 20)]
    public void Random_gear_gets_rarer_with_the_level(int level, int basic, int rare)
    {
        var tier = new MonsterTierRandomDropTable { rows = [new() { level = 1, basicWeight = 100 }, new() { level = 11, rareWeight = 20 }] };

        var table = LootTableData.GenerateLootTableFromMonsterTierTableAndPlayerLevel(tier, level);

        Assert.Equal((basic, rare), (WeightOf(LootItemTypes.gearCommon), WeightOf(LootItemTypes.gearRare)));
        Assert.DoesNotContain(table.items, item => item.itemWeight == 0);

        int WeightOf(LootItemTypes type) => table.items.Find(item => item.type == type)?.itemWeight ?? 0;
    }
}
