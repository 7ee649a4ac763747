namespace Emberway;

/// <summary>Pieces of armour that circle the hero and take blows for him.</summary>
public class OrbitingArmor(Player playerSource, int level, bool fromWeaponSpecial)
{
    readonly Player playerSource = playerSource;
    int level = level;
    bool fromWeaponSpecial = fromWeaponSpecial;

    public void Init(
        OrbitingArmorType armorType,
        GenEffectType genEffectType,
        float totalHPArmor,
        int totalArmorCount,
        int revolutions,
        float startRadius,
        float finalRadius,
        int level,
        bool fromSpecialWeapon
    ) => (this.level, fromWeaponSpecial) = (level, fromSpecialWeapon);

    public void Cleanup() { }
}
