namespace Emberway.Tests.Items;

public sealed class KillLootTests : LootTest
{
    void Kill(Monster monster) => Game.TryLootDrop(hero, monster, new DamageData(), 1);

    Monster Put(MonsterRarity rarity, bool elite = false)
    {
        var monster = Hero.FightTest.PutMonster(hero, 0, 3);
        monster.monsterDef.rarity = rarity;
        monster.isElite = elite;
        return monster;
    }

    static IEnumerable<LootItemTypes> Dropped => Game.currentDroplets.Select(droplet => droplet.Type);

    [Theory]
    [InlineData(MonsterRarity.Basic, false, LootItemTypes.smDropletHP, 2)]
    [InlineData(MonsterRarity.Rare, false, LootItemTypes.smDropletHP, 4)]
    [InlineData(MonsterRarity.Basic, true, LootItemTypes.lgDropletHP, 2)]
    public void Rare_monsters_drop_more_and_elites_use_their_own_loot_table(MonsterRarity rarity, bool elite, LootItemTypes droplet, int count)
    {
        Use(Table("BasicDroplet", Entry(LootItemTypes.smDropletHP, 1)), Table("EliteDroplet", Entry(LootItemTypes.lgDropletHP, 1)));

        Kill(Put(rarity, elite));

        Assert.Equal(Enumerable.Repeat(droplet, count), Dropped);
        Assert.Empty(Game.currentRewards);
    }

    [Theory]
    [InlineData(8, 10, 90, 160, 240)]
    [InlineData(1, 1, 1, 250, 350)]
    public void The_elite_drop_bonus_counts_to_the_last_percent_and_does_not_grow_with_each_kill(float more, int something, int nothing, int least, int most)
    {
        Use(Table("EliteDroplet", Entry(LootItemTypes.lgDropletHP, something), Entry(LootItemTypes.None, nothing)));
        Have(Attrib.EliteDropChanceIncrease, more);
        var elite = Put(MonsterRarity.Basic, true);

        for (var i = 0; i < 200; i++)
            Kill(elite);

        Assert.InRange(Game.currentDroplets.Count, least, most);
        Assert.Equal(nothing, Game.lootTableData.tables[0].items[1].itemWeight);
    }

    [Fact]
    public void Dropped_gear_is_owned_at_once()
    {
        Use(Table("BasicGear", Entry(LootItemTypes.gearCommon, 1)));
        var before = PlayerManager.GetGearCount();

        Kill(Put(MonsterRarity.Basic));
        Assert.Empty(Dropped);
        PassUntil(() => Game.currentStats!.collectedLoot.Count > 0);

        var gear = Assert.IsType<GearInstance>(Assert.Single(Game.currentStats!.collectedLoot));
        Assert.Equal(before + 1, PlayerManager.GetGearCount());
        Assert.True(gear.id > 0);
        Assert.Same(gear.GearDef, PlayerManager.GetGearById(gear.gearDefId)!.GearDef);
    }

    [Theory]
    [InlineData(11, typeof(ChestInst))]
    [InlineData(10, typeof(ItemInst))]
    public void Dropped_gear_becomes_a_chest_when_the_player_owns_every_piece_and_an_item_when_the_bags_are_nearly_full(int room, Type found)
    {
        foreach (var def in DefManager.GetAllGearDefs().Where(def => PlayerManager.GetGearById(def.id) is null))
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, 1));
        for (var id = 1000; PlayerManager.HasEnoughRoomForNewGear(room + 1); id++)
            PlayerManager.AddChestInstance(new ChestInst { id = id, defId = 0 });
        Use(Table("BasicGear", Entry(LootItemTypes.gearRare, 1)));

        Kill(Put(MonsterRarity.Basic));
        PassUntil(() => Game.currentStats!.collectedLoot.Count > 0);

        var drop = Game.currentStats!.collectedLoot[0];
        Assert.Equal((found, Rarity.Rare), (drop.GetType(), drop.GetLootDropRarity()));
    }

    [Fact]
    public void An_owned_tool_does_not_drop_again()
    {
        Item boomerang = new()
        {
            useSpecificType = true,
            specificType = LootItemSpecificType.Tool,
            specificId = ToolDef.BOOMERANG_ID,
            itemWeight = 1,
        };
        Use(Table("BasicItems", boomerang));
        PlayerManager.AddToolInstance(DefManager.GetToolDef(ToolDef.BOOMERANG_ID)!.MakeNew(), false);

        Kill(Put(MonsterRarity.Basic));

        Assert.Empty(Dropped);
    }
}
