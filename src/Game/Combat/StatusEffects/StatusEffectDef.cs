/*
 * Defines one type of status effect: its timing, stacking, attributes and periodic damage. Names
 * and icons are looked up by id, and GetDamageData turns the damage settings into a packet for one
 * effect.
 */
namespace Emberway;

public class StatusEffectDef
{
    public int id;
    public StatusEffectType type;
    public bool isPositive;
    public bool canBeRemoved;
    public bool canBeResisted;
    public bool showInUi = true;
    public float duration;
    public float durationGrowth;
    public float effectInterval;
    public bool indefiniteDuration;
    public string alternateIcon = "";
    public int maxStackAmount;
    public StatusEffectStackingType stackingType;
    public bool hasDamageOverTime;
    public StatusEffectDamageOverTime damageOverTime = new();
    public bool applyAttributesToTarget;
    public StatusEffectAttribute[] attributes = [];

    public string LocalizedName => Game.TEXT($"status_effect_name_{id}");

    public string LocalizedDesc => Game.TEXT($"status_effect_desc_{id}");

    public string Icon => string.IsNullOrEmpty(alternateIcon) ? $"status_effect_{id}" : alternateIcon;

    /// <summary>Creates a damage packet for an effect of that level.</summary>
    public DamageData GetDamageData(int level)
    {
        // The template is cloned because the packet is changed here and again by the effect, which
        // must not alter the definition.
        var damage = damageOverTime.damageData.Clone();
        if (damageOverTime.hitEffect != GenEffectType.None)
        {
            damage.hitEffect = damageOverTime.hitEffect;
            damage.hitEffectVariation = damageOverTime.hitEffectPaletteVariation;
        }
        // Level 1 gives damageBase itself; a base of 10 and a growth of 3 give 16 at level 3.
        damage.amount = damageOverTime.damageBase + damageOverTime.damageGrowth * (level - 1);
        damage.fromDot = true;
        return damage;
    }
}
