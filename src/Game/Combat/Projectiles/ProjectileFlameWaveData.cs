namespace Emberway;

public class ProjectileFlameWaveData
{
    public float distanceBase;
    public float distanceGrowth;
}
