namespace Emberway;

/// <summary>How much an element hurts what is made of another.</summary>
public class ElementTable : OrvData
{
    public List<ElementInteraction> table = [];

    /// <summary>What is added to a hit; nothing for a pair that isn't listed.</summary>
    public float GetFinalDamageModifier(DamageElement attacking, DamageElement defending) =>
        table.Find(entry => entry.attacking == attacking && entry.defending == defending) is { } found ? found.damageMult - 1 : 0;
}
