namespace Emberway;

/// <summary>How much of a blow arrives.</summary>
public abstract partial class Actor
{
    /// <summary>How far below nothing a defence counts, as a share of the blow.</summary>
    const float MostPierced = 0.75f;

    /// <summary>
    /// Defence never stops a blow altogether: as much of it as the blow itself halves it, and more makes it smaller and smaller.
    /// </summary>
    public static float DamageCalculation(DamageData damageData, float defense, float magicDefense, float damageModifier)
    {
        var attack = damageData.amount * MathF.Max(0, 1 + damageModifier);
        if (attack == 0)
            return 0;
        var against = damageData.damageElement == DamageElement.Physical ? defense : magicDefense;
        // Pierced far below nothing, it would divide by 0 and then heal.
        against = MathF.Max(against, -attack * MostPierced);
        return damageData.ignoresDefense ? attack : attack * attack / (against + attack);
    }

    /// <summary>Percent more or less that it takes from the blow's element. Weapons' own element has no such attribute.</summary>
    public float GetReceiveDamageTypePercentModifiers(DamageData damageData) => damageData.damageElement == DamageElement.Weapon
        ? 0
        : GetAttributeValue(Attrib.ReceivePhysicalDamageModifier + (int)damageData.damageElement);

    /// <summary>Percent.</summary>
    public int GetResistChance() =>
        (int)(MathF.Min(GetAttributeValue(Attrib.Resist), Game.Def.resistMaxAttributeAmount) * Game.Def.resistAilmentFactor);
}
