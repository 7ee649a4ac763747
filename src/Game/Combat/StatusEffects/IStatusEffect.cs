namespace Emberway;

/// <summary>What a status effect may do to its target.</summary>
public interface IStatusEffect
{
    bool TakeDamage(DamageData damageData, Action? onBlocked);

    void HealHP(float amount, bool playEffect);

    float GetMaxHP();

    Attributes? GetAttributes();
}
