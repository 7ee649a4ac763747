namespace Emberway;

public class ArcheryRoundDef
{
    public int spawnCount;
    public float spawnRate = 1;
    public float targetMoveSpeedMod;
    public List<ArcheryTargetWeight> targetWeights = [];
    public bool useIdWeights;
    public List<IdChance> idWeights = [];
}
