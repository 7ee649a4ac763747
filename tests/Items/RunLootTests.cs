namespace Emberway.Tests.Items;

/// <summary>What happens to the loot of a run when the hero dies, is revived or goes home.</summary>
public sealed class RunLootTests : LootTest
{
    static GameStats Stats => Game.currentStats!;

    static ChestInst Chest(Rarity rarity, bool fromLevelUp = false)
    {
        var chest = LootFinder.FindChest(rarity, 1, fromLevelUp)!;
        Stats.AddLoot(chest);
        return chest;
    }

    static GearInstance Gear(int id)
    {
        var gear = DefManager.GenerateGearInstance(DefManager.GetGearDef(id)!, Rarity.Basic, 1);
        Stats.AddLoot(gear);
        return gear;
    }

    [Theory]
    [InlineData(0, Rarity.Legendary, false, 0)]
    [InlineData(2, Rarity.Legendary, false, 1)]
    [InlineData(2, Rarity.Legendary, true, 0)]
    [InlineData(2, Rarity.Magical, false, 0)]
    public void Only_rare_chests_can_be_lost_by_death_and_one_piece_of_loot_is_safe(int gear, Rarity rarity, bool fromLevelUp, int lost)
    {
        Game.Def.chanceToSecureLoot = 0;
        for (var i = 0; i < gear; i++)
            Gear(4 + i);
        var chest = Chest(rarity, fromLevelUp);

        Assert.Equal(lost, Game.SpawnLootDroplets());
        Assert.Equal(lost == 0, Stats.collectedLoot.Contains(chest));
        Assert.Equal(lost, Stats.unsecuredLoot.Count);
        Assert.Equal(gear + 1 - lost, Stats.numSecuredLoot);
    }

    [Fact]
    public void A_revived_hero_gets_all_loot_back_and_keeps_it_once()
    {
        Game.Def.chanceToSecureLoot = 0;
        var gear = Gear(4);
        var chest = Chest(Rarity.Legendary);
        Game.SpawnLootDroplets();
        Game.ReturnLootDroplets();
        Pass(4);
        List<ILootDrop> loot = [.. Stats.collectedLoot];
        Assert.Equal([gear, chest], loot);

        Game.AddAndClearSecuredGearAndChests(out var gearIds, out var chestIds);
        Assert.Equal((1, 1, 0), (gearIds.Length, chestIds.Length, Stats.collectedLoot.Count));
        Assert.Empty(PlayerManager.ClaimLoot(loot));
        PlayerManager.ClaimLoot(loot);

        Assert.Same(gear, PlayerManager.GetGearById(gear.gearDefId));
        Assert.Single(PlayerManager.GetAllChests());
    }
}
