namespace Emberway;

public class AttackChain_SwordChargedShotData
{
    public float atkMul = 1;
    public float projectile2Delay = 0.25f;
    public Vector2 projectileSpawnOffset;
    public ProjectileType projectile = ProjectileType.None;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
