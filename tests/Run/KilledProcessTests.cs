using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>However the process ends in the middle of a run, the player keeps everything received before.</summary>
public sealed class KilledProcessTests
{
    sealed record Belongings(int Gold, int Gems, float Experience, int Level, string Items, string Gear, string Chests)
    {
        /// <summary>Includes what the hero carries.</summary>
        public static Belongings Now
        {
            get
            {
                var hero = PlayerManager.CurrentClassInst!;
                var carried = Game.currentStats?.collectedLoot ?? [];
                return new(
                    PlayerManager.Gold,
                    PlayerManager.Gems,
                    hero.currentXp,
                    hero.level,
                    List(PlayerManager.GetAllItemInstances().Select(item => $"{item.itemDefId}x{item.count}")),
                    List(PlayerManager.GetAllGear().Concat(carried.OfType<GearInstance>()).Select(gear => $"{gear.gearDefId}").Distinct()),
                    List(PlayerManager.GetAllChests().Concat(carried.OfType<ChestInst>()).Select(chest => $"{chest.defId}"))
                );
            }
        }

        static string List(IEnumerable<string> things) => string.Join(" ", things.Order(StringComparer.Ordinal));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Everything_received_in_a_run_survives_a_killed_process(int seed)
    {
        using var first = new TestGame();
        var folder = first.Folder;
        Rng.Seed(seed);
        first.UntilInHub();
        first.SetOut();
        first.UntilInRun();
        Game.player.Invincible = true;
        for (var steps = 400 + seed * 531; steps > 0; steps -= 11)
        {
            first.TapWorld(Game.player.Position + new System.Numerics.Vector2(1.5f, 0));
            first.Steps(5);
        }
        PlayerManager.ModifyGems(seed);
        Game.AddItemAtOnce(0, seed);
        Game.AddLootDrop(DefManager.GenerateGearInstance(DefManager.GetAllGearDefs().First(def => PlayerManager.GetGearById(def.id) is null), Rarity.Rare, 1));
        first.Steps();
        var had = Belongings.Now;
        Assert.True(had.Gold > 0 && had.Experience > 0, "he has found and learnt nothing");
        first.Kill();

        using var next = new TestGame(folder);
        Assert.Equal(had, Belongings.Now);
        next.Kill();
        // A power cut may damage the file of the run, which is written without waiting for the disk.
        File.WriteAllText(Path.Combine(folder, "save.dat.run"), "");
        File.SetLastWriteTimeUtc(Path.Combine(folder, "save.dat.run"), DateTime.UtcNow.AddMinutes(1));
        using var after = new TestGame(folder);
        Assert.Equal("ui_save_restored_body", PlayerNotices.Take()!.Body);
        Assert.Equal(had, Belongings.Now);
    }
}
