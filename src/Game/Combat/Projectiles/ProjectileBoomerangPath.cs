namespace Emberway;

public class ProjectileBoomerangPath
{
    public float baseDistance;
    public Vector2 controlPointOffset;
    public float apexSpeedMod = 1;
    public int baseHitCount = 1;
}
