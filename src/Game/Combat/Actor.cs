namespace Emberway;

/// <summary>Whoever fights in a run: the hero and the monsters. It carries the status effects and takes blows, healing and attributes.</summary>
public abstract partial class Actor : Component, IStatusEffect
{
    public virtual void Tick(float dt)
    {
        if (Game.NotPaused())
            UpdateStatusEffects(dt);
    }

    /// <summary>True when the blow has landed.</summary>
    public virtual bool TakeDamage(DamageData damageData, Action? onBlocked) => false;

    public virtual void HealHP(float amount, bool playEffect) { }

    public virtual float GetMaxHP() => 0;

    public virtual Attributes? GetAttributes() => null;

    public virtual float GetAttributeValue(Attrib attribute) => 0;

    /// <summary>The tint that an actor takes on under an effect.</summary>
    public virtual void PlayStatusEffectPaletteAnim(StatusEffect statusEffect) { }
}
