namespace Emberway;

public class MonsterSpawnParams
{
    public int monsterID = -1;
    public int alternatePalette = -1;
    public int chance;
    public MonsterStateDef? alternateStateDef;

    public MonsterSpawnParams CloneIt() => (MonsterSpawnParams)MemberwiseClone();

    public static MonsterSpawnParams GetRandomSpawnParam(List<MonsterSpawnParams> paramList) =>
        paramList[Utils.Array.Weights([.. paramList.Select(choice => choice.chance)])];

    /// <summary>The hero's level, clamped to the limits and at least 1. The offset has no effect.</summary>
    public static int GetMonsterSpawnLevel(int minLevel, int maxLevel, int levelOffset) =>
        Math.Max(1, Math.Clamp(Game.player.Exists() ? Game.player.GetLevel() : 1, minLevel, Math.Max(minLevel, maxLevel)));
}
