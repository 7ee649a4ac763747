/*
 * Holds the settings from which AttackChain_DaggerThrow builds its fan.
 */
namespace Emberway;

public class AttackChain_DaggerThrowData
{
    public float atkMul = 1;
    /// <summary>
    /// A float, so that the division by it in the fan keeps fractions.
    /// </summary>
    public float projectileCount = 3;
    public float projectileAngle;
    public float projectileDist;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
    public Vector2 projectileSpawnOffset;
    public ProjectileType projectile = ProjectileType.None;
}
