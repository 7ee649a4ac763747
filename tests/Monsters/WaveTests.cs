using System.Numerics;

namespace Emberway.Tests.Monsters;

public sealed class WaveTests : MonsterTest
{
    readonly SpawnLogic spawning = new();
    readonly List<int> entered = [];

    public WaveTests() => spawning.OnEnterNewWave += (_, wave) => entered.Add(wave.id);

    static Wave Wave(int id, WaveType type, int times, float rate) =>
        new()
        {
            id = id,
            waveType = type,
            waveSpawnCount = times,
            spawnRate = rate,
            monsterSpawnArgs =
            [
                new()
                {
                    id = 0,
                    count = 2,
                    weight = 1,
                },
            ],
        };

    static IAreaWave At(float distance, int wave, float rate = -1) =>
        new AreaWave
        {
            distance = distance,
            waveId = wave,
            spawnRateOverride = rate,
        };

    [Fact]
    public void Waves_start_by_distance_and_spawn_above_the_screen()
    {
        spawning.Init(
            [Wave(1, WaveType.NORMAL, 3, 2), Wave(2, WaveType.NORMAL, 1, 9), Wave(3, WaveType.NORMAL, 9, 9)],
            [At(0, 1), At(0, 2, 1), At(50, 3), At(0, 77)]
        );
        spawning.Tick(1, 0);
        Assert.Equal([2, 1], entered);
        spawning.Tick(1, 1.5f);
        Assert.Equal(2, ActorFactory.activeMonsterList.Count);
        spawning.Tick(1, 9);
        Assert.Equal(4, ActorFactory.activeMonsterList.Count);
        for (var i = 0; i < 9; i++)
            spawning.Tick(1, 2);
        Assert.Equal(8, ActorFactory.activeMonsterList.Count);
        Assert.Empty(spawning.activeWaves);
        Assert.All(ActorFactory.activeMonsterList, monster =>
            Assert.InRange(monster.Position.Y, CameraController.Max.Y, CameraController.Max.Y + Game.Def.spawnSize.Y)
        );
        spawning.Tick(60, 0);
        Assert.Equal([2, 1, 3], entered);
        spawning.Finish();
        spawning.Tick(60, 100);
        Assert.Equal(8, ActorFactory.activeMonsterList.Count);
    }

    [Fact]
    public void The_boss_wave_does_not_start_with_the_other_waves()
    {
        spawning.Init([Wave(1, WaveType.BOSS, 1, 1), Wave(2, WaveType.NORMAL, 50, 1)], [At(0, 1), At(2, 2)]);
        Assert.True(spawning.hasBossWave);
        spawning.Tick(1, 50);
        spawning.Tick(2, 0);
        Assert.Empty(ActorFactory.activeMonsterList);
        Assert.Equal(1, spawning.BossWave!.id);
        spawning.SpawnMonster(spawning.BossWave, true, new Vector3(0, 9, 0));
        Assert.All(ActorFactory.activeMonsterList, monster => Assert.Equal(new Vector3(0, 9, 0), monster.Position));
        Assert.True(spawning.BossWave.dead);
    }

    [Fact]
    public void A_boss_knows_when_its_helpers_are_beaten()
    {
        var helpers = new MonsterSpawnWave { monsterSpawnIds = [0, 0, -5], spawnDelay = 0.1f };
        helpers.Init();
        helpers.Spawn(3, Vector3.Zero);
        Seconds(0.5f);
        Assert.True(helpers.spawnedIn && !helpers.killedAll);
        helpers.InstaKill();
        Seconds(0.5f);
        Assert.True(helpers.killedAll);
    }
}
