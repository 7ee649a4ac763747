namespace Emberway;

public class MonsterDamageModifiers
{
    public DamageElement damageType;

    /// <summary>Negative where the monster is strong against the element.</summary>
    public float amount;

    /// <summary>Empty for what isn't an element, such as bleeding.</summary>
    public string SpriteName =>
        damageType is >= DamageElement.Physical and <= DamageElement.Poison ? $"icon_damage_subtype_{damageType.ToString().ToLowerInvariant()}" : "";
}
