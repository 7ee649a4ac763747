/*
 * Holds the data of one combo phase: its hits, animation level and what it sets off. Projectile
 * and effect types start as None, so a phase names just those it wants.
 */
namespace Emberway;

public class ComboAttackPhase
{
    public int hits;
    public ComboAttackAnim animationLvl;
    public ProjectileType projectile = ProjectileType.None;
    public StatusEffectType statusEffect = StatusEffectType.None;
    public BattleEffectType battleEffect = BattleEffectType.None;
    public GenEffectType genEffect = GenEffectType.None;
    public AnimPaletteType paletteType;
    public bool playWeaponSpecialAnimation;
    public int projectileCount = 1;
    public int projectilePierceAmount = -1;
    public int requiredSkillLv;
    public int damageScaling;
}
