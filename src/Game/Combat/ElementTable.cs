namespace Emberway;

/// <summary>Damage modifiers between elements.</summary>
public class ElementTable : OrvData
{
    public List<ElementInteraction> table = [];

    /// <summary>The modifier for a hit; 0 for a pair that isn't listed.</summary>
    public float GetFinalDamageModifier(DamageElement attacking, DamageElement defending) =>
        table.Find(entry => entry.attacking == attacking && entry.defending == defending) is { } found ? found.damageMult - 1 : 0;
}
