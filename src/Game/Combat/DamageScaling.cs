namespace Emberway;

/// <summary>The attribute that a share of damage is taken from, by the attribute's number.</summary>
public enum DamageScaling
{
    ATK = 44,
    MATK = 45,
}
