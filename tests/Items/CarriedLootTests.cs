/*
 * Checks that loot found during a run outlives a killed process and that gear already carried is
 * not found again. Both tests finish the tutorial, call PretendRun and hand loot to Game; the
 * first then opens the same folder with new TestGame instances.
 */
using Emberway.Tests.Run;

namespace Emberway.Tests.Items;

public sealed class CarriedLootTests
{
    [Fact]
    public void Loot_carried_in_a_run_survives_a_killed_process()
    {
        using var first = new TestGame();
        PlatformManager.saveData!.finishedTutorial = true;
        TestGame.PretendRun();
        Game.AddLootDrop(LootFinder.FindChest(Rarity.Rare, 1, false)!);
        Game.AddLootDrop(DefManager.GenerateGearInstance(DefManager.GetGearDef(5)!, Rarity.Basic, 1));
        first.Kill();

        // The second pass loads a folder that the first has already loaded, so loot restored twice
        // would show up as a second chest and fail Assert.Single.
        for (var i = 0; i < 2; i++)
        {
            using var next = new TestGame(first.Folder);
            Assert.Equal(Rarity.Rare, Assert.Single(PlayerManager.GetAllChests()).GetRarity());
            Assert.NotNull(PlayerManager.GetGearById(5));
        }
    }

    [Fact]
    public void No_piece_of_gear_is_found_twice_in_a_run()
    {
        using var game = new TestGame();
        PlatformManager.saveData!.finishedTutorial = true;
        TestGame.PretendRun();
        PlayerManager.CurrentClassInst!.level = 20;
        var found = new List<int>();
        // Adding each find before the next search makes the finder take carried gear into account;
        // null ends the loop early.
        while (found.Count < 50 && LootFinder.FindGear(Rarity.Basic) is { } gear)
        {
            found.Add(gear.gearDefId);
            Game.AddLootDrop(gear);
        }
        Assert.NotEmpty(found);
        Assert.Equal(found.Distinct(), found);
    }
}
