/*
 * Finds pickup definitions by type, through a dictionary built from data on the first lookup.
 */
namespace Emberway;

public sealed class PickupDefs : OrvData
{
    public Pickup? template;
    public PickupDef[] data = [];

    Dictionary<PickupType, PickupDef>? byType;

    public static PickupDef? GetDef(PickupType type) => Game.Def.pickupDefs.Find(type);

    PickupDef? Find(PickupType type)
    {
        // Built once and kept, so entries put into data later aren't found.
        byType ??= data.FirstBy(def => def.type);
        return byType.GetValueOrDefault(type);
    }
}
