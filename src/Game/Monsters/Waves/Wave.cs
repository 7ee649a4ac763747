namespace Emberway;

public partial class Wave : OrvDefinition
{
    public float spawnRate;
    public WaveType waveType;
    public int waveSpawnCount;
    public MonsterSpawnArgs[] monsterSpawnArgs = [];
}
