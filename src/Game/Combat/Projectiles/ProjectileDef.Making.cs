using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>What one single projectile takes of its definition.</summary>
public partial class ProjectileDef
{
    public const string ANIM_STARTUP = "startup";
    public const string ANIM_LOOP = "loop";

    static readonly string[] keys = [ANIM_STARTUP, ANIM_LOOP];

    [JsonIgnore]
    public string[] clipAnimationKeys = [];

    [JsonIgnore]
    public OrvAnimationClip?[] clipAnimations = [];

    public void Prepare() => (clipAnimationKeys, clipAnimations) = (keys, [startClip, loopClip]);

    /// <param name="bonus">Percent on top.</param>
    public DamageData GetDamageData(int level, float bonus)
    {
        var damage = damageData.Clone();
        (damage.hitEffect, damage.hitEffectVariation) = (hitEffect, hitEffectVariation);
        damage.amount = (1 + bonus / 100) * (damageBase + damageGrowth * (level - 1));
        return damage;
    }
}
