/*
 * Spawns bundles of loot, effects, obstacles and monsters, then checks what stands in the lists of
 * Game and ActorFactory. The constructor of ThingTest has already put a hero on a road, so a test
 * only builds its bundle, spawns it and reads the lists. Delayed monsters need time to pass, which
 * their test grants through Seconds.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class SpawnTests : ThingTest
{
    [Fact]
    public void Spawnables_drop_one_of_their_loot_entries_by_weight()
    {
        LootItemChance Loot(LootItemTypes type, int weight, int count = 1) =>
            new()
            {
                type = type,
                weight = weight,
                count = count,
            };
        // Weight 0 keeps the pebble out of the draw, so the outcome is certain in spite of the
        // random choice: the other entry wins, and its count of 2 gives two droplets for area 3.
        new Spawnables { lootItems = [Loot(LootItemTypes.pebble0, 0), Loot(LootItemTypes.goldDroplet, 5, 2)] }.Spawn(default, 3);
        Assert.Equal(["goldDroplet for 3", "goldDroplet for 3"], Dropped);
        Game.ClearDroplets();
        new Spawnables { lootItems = [Loot(LootItemTypes.goldDroplet, 1, 0)] }.Spawn(default, 3);
        Assert.Empty(Dropped);
    }

    [Fact]
    public void Spawned_effects_appear_at_their_offset_or_follow_the_hero()
    {
        var type = Game.Def.genericEffectDefs.data[0].type;
        new Spawnables { genEffects = [new() { type = type, positionOffset = new(0, 1) }, new() { type = type, attachToPlayer = true }] }.Spawn(
            new Vector3(1, 1, 0),
            1
        );
        // The indices count from the end because new effects are appended: ^2 is the first entry,
        // at (1, 1, 0) plus (0, 1).
        Assert.Equal(new Vector3(1, 2, 0), Game.currentGenEffects[^2].Transform.Position);
        Assert.Same(Game.player.Transform, Game.currentGenEffects[^1].followTransform);
    }

    [Fact]
    public void Spawned_obstacles_appear_at_their_offset()
    {
        Game.Def.obstacleDefs.data = [new() { type = ObstacleType.Spikes, idleClip = Clip("idle") }];
        SpawnableObstacle.SpawnInObstacles([new() { type = ObstacleType.Spikes, positionOffset = new(1, 0) }, new() { type = ObstacleType.Spikes }], new(2, 2));
        Assert.Equal([new Vector2(3, 2), new Vector2(2, 2)], Game.currentObstacles.Select(obstacle => obstacle.Position));
    }

    /// <summary>
    /// The limits are 3 and 6: level 1 is raised to 3, 5 passes unchanged and 9 is cut to 6.
    /// </summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(5, 5)]
    [InlineData(9, 6)]
    public void Spawned_monsters_have_the_level_of_the_hero_within_limits(int hero, int expected)
    {
        Game.player._classInst = new CharacterClassInst { level = hero };
        Assert.Equal(expected, MonsterSpawnParams.GetMonsterSpawnLevel(3, 6, 0));
    }

    [Fact]
    public void Delayed_monsters_do_not_appear_after_the_end_of_their_run()
    {
        DefManager.LoadAllDefs(true);
        var id = Game.Def.MonsterDefs.monsterDefDic.Keys.First();
        var bundle = new Spawnables
        {
            monsterSpawnIDs = [new() { monsterID = id, chance = 1 }],
            monsterSpawnAmount = 2,
            monsterSpawnDelay = 0.5f,
        };
        bundle.Spawn(default, 1);
        // The delay is 0.5 seconds: after 0.4 nothing may stand there, after 0.6 in all both
        // monsters must.
        Seconds(0.4f);
        Assert.Empty(ActorFactory.activeMonsterList);
        Seconds(0.2f);
        Assert.Equal(2, ActorFactory.activeMonsterList.Count);
        bundle.Spawn(default, 1);
        // The second pair is still waiting here. Its routine ends with the scope of the run, so
        // 0.6 seconds later the count is still the 2 of the first spawn.
        Routines.StopScope(RoutineScope.Run);
        Seconds(0.6f);
        Assert.Equal(2, ActorFactory.activeMonsterList.Count);
    }

    [Fact]
    public void Copied_spawnables_do_not_share_their_entries()
    {
        var bundle = new Spawnables
        {
            lootItems = [new()],
            battleEffects = [new()],
            genEffects = [new()],
            statusEffects = [new()],
            monsterSpawnIDs = [new()],
            monsterSpawnPoof = new(),
        };
        var copy = bundle.CloneIt();
        Assert.NotSame(bundle.lootItems[0], copy.lootItems[0]);
        Assert.NotSame(bundle.battleEffects[0], copy.battleEffects[0]);
        Assert.NotSame(bundle.genEffects[0], copy.genEffects[0]);
        Assert.NotSame(bundle.statusEffects[0], copy.statusEffects[0]);
        Assert.NotSame(bundle.monsterSpawnIDs[0], copy.monsterSpawnIDs[0]);
        // The poof is the exception: the copy refers to the same object, so a change to it shows
        // in both.
        Assert.Same(bundle.monsterSpawnPoof, copy.monsterSpawnPoof);
    }
}
