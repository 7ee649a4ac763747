namespace Emberway;

/// <summary>The pieces that circle the hero, one armour per type.</summary>
public sealed partial class Player
{
    OrbitingArmor? frostArmor;
    OrbitingArmor? radianceArmor;
    OrbitingArmor? bladeArmor;
    OrbitingArmor? flameArmor;

    /// <summary>New blades and flames replace the old ones; other types are only refilled.</summary>
    public void AddOrbitingArmor(
        OrbitingArmorType armorType,
        int level,
        GenEffectType genEffectType,
        float totalHPArmor,
        int totalArmorCount,
        bool fromWeaponSpecial,
        int revolutions,
        float startRadius,
        float finalRadius
    )
    {
        switch (armorType)
        {
            case OrbitingArmorType.FrostArmor:
                InitOrbitArmor(ref frostArmor);
                break;
            case OrbitingArmorType.RadianceArmor:
                InitOrbitArmor(ref radianceArmor);
                break;
            case OrbitingArmorType.BladeArmor:
                Drop(ref bladeArmor);
                InitOrbitArmor(ref bladeArmor);
                break;
            case OrbitingArmorType.FireArmor:
                Drop(ref flameArmor);
                InitOrbitArmor(ref flameArmor);
                break;
        }

        void InitOrbitArmor(ref OrbitingArmor? armor)
        {
            armor ??= new OrbitingArmor(this, level, fromWeaponSpecial);
            armor.Init(armorType, genEffectType, totalHPArmor, totalArmorCount, revolutions, startRadius, finalRadius, level, fromWeaponSpecial);
        }
    }

    void DropOrbitingArmors()
    {
        Drop(ref frostArmor);
        Drop(ref radianceArmor);
        Drop(ref bladeArmor);
        Drop(ref flameArmor);
    }

    static void Drop(ref OrbitingArmor? armor)
    {
        armor?.Cleanup();
        armor = null;
    }
}
