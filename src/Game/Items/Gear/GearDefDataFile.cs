/*
 * Holds the loaded gear definitions; the array starts empty, not null.
 */
namespace Emberway;

public class GearDefDataFile : OrvJSONDefinitionFile<GearDefDataFile>
{
    public GearDef[] gearDefs = [];
}
