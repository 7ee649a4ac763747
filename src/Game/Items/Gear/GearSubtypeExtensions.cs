namespace Emberway;

public static class GearSubtypeExtensions
{
    public static bool IsGeneric(this GearSubtype subtype) => subtype is GearSubtype.GenericWeapon or GearSubtype.GenericArmour or GearSubtype.GenericHelmet;
}
