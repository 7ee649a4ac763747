/*
 * Settings for periodic damage: the amount by level, the hit effect and a template packet.
 */
namespace Emberway;

public class StatusEffectDamageOverTime
{
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public GenEffectType hitEffect = GenEffectType.None;
    public int hitEffectPaletteVariation;
}
