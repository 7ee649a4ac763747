namespace Emberway;

public class RisingSerpentData
{
    public float spikeStrikeCastTime;
    public float spikeMoveSpeed;
    public float spikeEffectDist;
    public float spikeRockDist;
    public float spikeBurstWait = 2;
    public float spikeDamageWait = 0.3f;
    public float constrainMonsterDist = 2;
    public Vector2 gotoOffset;
    public Vector2 spikeRockSpawnOffset;
    public Vector2 spikeSpawnPos;
    public Vector2 spikeBurstPos;
    public DamageData spikeDamage = new();
}
