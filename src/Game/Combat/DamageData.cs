namespace Emberway;

/// <summary>One blow: what is dealt, how it is received and what it may do besides.</summary>
public partial class DamageData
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
}
