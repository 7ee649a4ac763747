namespace Emberway;

/// <summary>Puts the static things of this folder back to their beginning, for a new start in one process.</summary>
public static class WorldState
{
    public static void Reset()
    {
        Game.currentObstacles.Clear();
        Game.currentPickups.Clear();
        Game.currentBreakables.Clear();
        Game.currentTrunks.Clear();
        Game.currentProps.Clear();
        EnviroGenerator.spawnRequests.Clear();
        EnviroGenerator.currentEnviroParticles.Clear();
        GridBlock.Reset();
        MasterGrid.Reset();
        AStar.Clear();
        Map.Reset();
        LevelFiles.Forget();
        SessionSecretDefs.Forget();
    }
}
