namespace Emberway;

/// <summary>The end of a level: in its last section the hero meets only the boss, or nobody.</summary>
public sealed partial class Player
{
    void CheckLevelEnd()
    {
        if (onSection.OrNone()?.currentNode?.type != MapNodeType.END || Map.monsterSpawning is not { } waves)
            return;
        if (Game.InRush && !Map.hasBossWave)
            waves.Finish(); // It ends at its goal.
        else if (Map.latestWaveType == WaveType.END_OF_LEVEL)
            RunOut(waves);
        else if (Map.latestWaveType == WaveType.BOSS && waves.BossWave is { } boss)
            MeetBoss(waves, boss);
        else if (Map.latestWaveType == WaveType.BOSS && !Game.currentBoss.Exists() && ActorFactory.activeMonsterList.Count == 0)
            Game.FinishLevel();
    }

    /// <summary>The camera stops, nothing hurts the hero any more, and the hero runs through the goal.</summary>
    void RunOut(SpawnLogic waves)
    {
        if (CameraController.state != CameraState.StayStill)
        {
            _invincible = true;
            CameraController.SetState(CameraState.StayStill);
            SendHome(waves);
        }
        if (distanceOnSection <= Game.Def.finishedLevelDistOffset || Game.startingGame)
            return;
        SendHome(waves);
        Game.FinishLevel();
    }

    void MeetBoss(SpawnLogic waves, Wave boss)
    {
        ActorFactory.KillAllActiveMonsters();
        waves.SpawnMonster(boss, true, onSection!.MapBotLeft + new Vector3(onSection.currentNode!.bossSpawnPos, 0));
        waves.Finish();
    }

    static void SendHome(SpawnLogic waves)
    {
        ActorFactory.KillAllActiveMonsters();
        waves.Finish();
    }
}
