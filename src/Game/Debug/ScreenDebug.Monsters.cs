namespace Emberway;

/// <summary>Every monster by its name; a tap drops it into the run.</summary>
public sealed partial class ScreenDebug
{
    void SetUpMonsters()
    {
        var grid = Part<UIGrid>("SpawnEnemyGrid");
        foreach (var def in Game.Def.MonsterDefs.monsterDefs)
            CmpDebugSpawnEnemy.Spawn(grid.Transform, def);
        grid.Reposition();
    }
}
