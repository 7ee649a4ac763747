/*
 * Holds the loaded perk definitions; the array starts empty, not null.
 */
namespace Emberway;

public class GearPerkDefDataFile : BaseDataFile
{
    public GearPerkDef[] gearPerkDefs = [];
}
