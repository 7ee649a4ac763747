/*
 * Holds one charging phase and what it launches on release.
 */
namespace Emberway;

public class SpecialAttackPhase
{
    /// <summary>
    /// Seconds to fill before the next phase begins; SpecialAttack ignores it in the last phase.
    /// </summary>
    public float phaseTime;
    public SpecialAttackAnim animationLvl;
    public ProjectileType projectile = ProjectileType.None;
    public StatusEffectType statusEffect = StatusEffectType.None;
    public BattleEffectType battleEffect = BattleEffectType.None;
    public GenEffectType genEffect = GenEffectType.None;
    public AnimPaletteType paletteType;
    public bool playWeaponSpecialAnimation;
    public int projectileCount = 1;
}
