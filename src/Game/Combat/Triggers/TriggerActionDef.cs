/*
 * Describes one action of a trigger as flat data. The fields for the different kinds of action lie
 * side by side, and actionType says which kind the record is. BattleTriggerInst hands each record
 * to BattleTriggerAction.Spawn together with the level and the source.
 */
using System.Text.Json.Serialization;

namespace Emberway;

public class TriggerActionDef
{
    public TriggerAction actionType;
    public BattleEffectType battleEffectType;
    public bool followTarget;
    public GenEffectType genEffectType;
    public bool overrideSortOrderOffset;
    public int sortOrderOffset;
    /// <summary>
    /// Set explicitly, so a record that leaves the field out has no status effect.
    /// </summary>
    public StatusEffectType StatusEffect = StatusEffectType.None;
    /// <summary>
    /// Starts as an object, so it isn't null in records that leave it out.
    /// </summary>
    public AttributeChangeDef attributeChange = new();
    public ActionTargetType target;
    public int targetCount;
    public float targetOffsetX;
    public float targetOffsetY;
    public TargetOffsetType offsetType;
    public float actionEndDelay;
    public float actionStartDelay;
    public float duration;
    public float amount;
    public float RedAmount;
    public float GreenAmount;
    public float BlueAmount;
    public ProjectileType projectileType;
    public float movementNormalX;
    public float movementNormalY;
    public TargetOffsetType movementOffset;
    public SoundFXType sound;
    public float pitchOffset;

    /// <summary>The action happens at a place, not only to its targets.</summary>
    [JsonIgnore]
    public bool HasLocation => actionType is TriggerAction.GenEffect or TriggerAction.BattleEffect or TriggerAction.SpawnProjectile;
}
