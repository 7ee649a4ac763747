namespace Emberway;

public partial class StatusEffectDef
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
}
