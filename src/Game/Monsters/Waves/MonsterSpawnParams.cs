namespace Emberway;

public partial class MonsterSpawnParams
{
    public int monsterID = -1;
    public int alternatePalette = -1;
    public int chance;
    public MonsterStateDef? alternateStateDef;
}
