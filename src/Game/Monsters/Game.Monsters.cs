namespace Emberway;

public sealed partial class Game
{
    /// <summary>Makes a monster; whoever keeps the monsters of a run says how.</summary>
    public static Func<MonsterDef, Vector3, int, int, MonsterStateDef?, bool, bool, int, Component?>? MonsterMaker { get; set; }

    public static Component? SpawnEnemy(MonsterDef def, Vector3 worldPosition, int level, int spawnAreaId, MonsterStateDef? alternateStateDef, bool useActiveMonsterList, bool disableRewards, int alternatePalette) =>
        MonsterMaker?.Invoke(def, worldPosition, level, spawnAreaId, alternateStateDef, useActiveMonsterList, disableRewards, alternatePalette);
}
