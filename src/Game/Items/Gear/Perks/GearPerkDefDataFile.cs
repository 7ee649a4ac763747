namespace Emberway;

public class GearPerkDefDataFile : BaseDataFile
{
    public GearPerkDef[] gearPerkDefs = [];

    /// <summary>Perks that can be rolled for a subtype of weapon, armour or helmet are also allowed for the generic subtype.</summary>
    public void AddInGenericCases()
    {
        foreach (var perk in gearPerkDefs.Where(perk => perk.canBeRandomlySelected))
        {
            foreach (var generic in perk.applicableGearSubtypes.Select(GenericOf).OfType<GearSubtype>().Distinct().ToList())
                perk.applicableGearSubtypes.AddIfNotExists(generic);
        }
    }

    static GearSubtype? GenericOf(GearSubtype subtype) =>
        subtype switch
        {
            GearSubtype.Sword or GearSubtype.Staff or GearSubtype.Axe or GearSubtype.Dagger => GearSubtype.GenericWeapon,
            GearSubtype.Light or GearSubtype.Medium or GearSubtype.Heavy => GearSubtype.GenericArmour,
            GearSubtype.Helmet => GearSubtype.GenericHelmet,
            _ => null,
        };

    public override void ProcessDataForDefEditor() => Sort(gearPerkDefs, def => def.id);
}
