namespace Emberway;

public partial class ProjectileFlameWaveData
{
    public float distanceBase;
    public float distanceGrowth;
}
