namespace Emberway;

public class AttackChain_StaffMultishotData
{
    public int projectileCount = 1;
    public float duration = 0.25f;
    public Vector2 projectileSpawnOffset;
    public ProjectileType projectile = ProjectileType.None;
    public float atkMul = 1;
    public float projectile2Delay = 0.25f;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
