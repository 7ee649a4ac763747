using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>One hit: its damage, how it is received and which effects it has.</summary>
public class DamageData
{
    public float amount;
    public float growth;
    public AttackType attackType;
    public DamageElement damageElement;
    public DamageScaling damageScalingType = DamageScaling.ATK;
    public bool isScalingValue;
    public bool ignoresDefense;
    public bool canBeBlocked = true;
    public bool willBreakBlock;
    public bool canBeDodged = true;
    public float knockbackX;
    public float knockbackY;
    public bool isCriticalHit;
    public bool shouldPauseFrame = true;
    public bool instantKill;
    public bool damageCanBeReturned = true;
    public bool knockBack;
    public bool isWeaponSpecial;
    public bool fromPlayerWeapon;
    public bool useAbsoluteDamage;
    public float minimumRadius;
    public float maximumRadius;
    public float fallOffPercent;
    public bool damageFliers = true;
    public bool fromStatusEffect;

    // Values that belong to one single hit: who dealt it, with what, and how it looks.

    [JsonIgnore]
    public ToolInst? toolInst;

    [JsonIgnore]
    public GenEffectType hitEffect = GenEffectType.None;

    [JsonIgnore]
    public int hitEffectVariation = -1;

    /// <summary>What has dealt the hit: the hero, a monster, a battle effect or a status effect.</summary>
    [JsonIgnore]
    public object? source;

    /// <summary>The hero who is rewarded for a kill when the hit doesn't count as the hero's own.</summary>
    [JsonIgnore]
    public Player? creditedTo;

    [JsonIgnore]
    public BattleAbility? abilitySource;

    [JsonIgnore]
    public bool fromDot;

    [JsonIgnore]
    public bool playInstantKOEffect;

    [JsonIgnore]
    public bool playDeathAnimation = true;

    /// <summary>May change the damage once the target is known, just before the damage formula.</summary>
    [JsonIgnore]
    public Action<Monster, DamageData>? absoluteFinalModificationCallback;

    /// <summary>A copy counts as a new hit: it can be dodged, and it isn't marked as a status effect's.</summary>
    public DamageData Clone()
    {
        var copy = (DamageData)MemberwiseClone();
        copy.canBeDodged = true;
        copy.fromDot = false;
        return copy;
    }

    public DamageData GetGrowthClone(int level)
    {
        var copy = Clone();
        copy.amount += growth * (level - 1);
        return copy;
    }

    /// <summary>The damage; some packets give it in percent of the hero's strength.</summary>
    public float GetAmount(Player hero) => !isScalingValue ? amount : (damageScalingType == DamageScaling.ATK ? hero.GetATK() : hero.GetMATK()) * amount / 100;

    public DamageFontType GetInGameLabelType()
    {
        var magical = damageElement is >= DamageElement.Magical and <= DamageElement.Poison;
        if (isCriticalHit)
            return magical ? DamageFontType.MagicalCrit : DamageFontType.Critical;
        return magical ? DamageFontType.Magical : DamageFontType.Normal;
    }

    public GenEffectType GetHitEffectType()
    {
        if (hitEffect != GenEffectType.None)
            return hitEffect;
        if (attackType == AttackType.Ranged)
            return isCriticalHit ? GenEffectType.ProjectileHitEffectCritical : GenEffectType.ProjectileHitEffect;
        return isCriticalHit ? GenEffectType.MeleeHitEffectCritical : GenEffectType.MeleeHitEffect;
    }

    /// <summary>Hit effects have a palette row for each element.</summary>
    public int GetHitEffectPaletteVariation() => hitEffectVariation == -1 ? (int)damageElement : hitEffectVariation;
}
