namespace Emberway;

public class FinalBoughData
{
    public DamageData damageData = new();
    public float bonusApDamageRate;
    public int damageTicks = 1;
    public float holdTime;
    public Vector2 damageOffset;
    public Vector2 spawnPosOffset;
    public float spawnDelay = 0.1f;
}
