/*
 * Spawns, ticks and removes monsters, with ActorFactory owning the list of active ones. Removal
 * goes by index, so both loops rely on DespawnMonster taking the entry out of that list.
 */
namespace Emberway;

public sealed partial class Game
{
    const float DeathMargin = 3;

    /// <summary>The handler of the fight in progress.</summary>
    public static BossHandler? currentBoss;

    public static Monster? SpawnEnemy(MonsterDef def, Vector3 worldPosition, int level, int spawnAreaId, MonsterStateDef? alternateStateDef, bool useActiveMonsterList, bool disableRewards, int alternatePalette) =>
        ActorFactory.CreateMonster(def, level, spawnAreaId, worldPosition, alternateStateDef, useActiveMonsterList, disableRewards, alternatePalette);

    /// <summary>Ticks them all and takes the dead away, once their end has been seen.</summary>
    public static void UpdateMonsters(float dt)
    {
        var monsters = ActorFactory.activeMonsterList;
        for (var i = 0; i < monsters.Count; i++)
        {
            var monster = monsters[i];
            monster.Tick(dt);
            if ((monster.CurrentState == MonsterState.Dead || !monster.Object.ActiveInTree) && !monster.inSummonCycle && !monster.IsFalling(CameraController.Min.Y - DeathMargin))
                ActorFactory.DespawnMonster(monster, i--);
        }
    }

    public static void DespawnRemainingMonsters()
    {
        // Ends only because each call shortens the list.
        while (ActorFactory.activeMonsterList.Count > 0)
            ActorFactory.DespawnMonster(ActorFactory.activeMonsterList[0], 0);
    }
}
