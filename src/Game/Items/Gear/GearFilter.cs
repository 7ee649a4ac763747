/*
 * Decides which gear matches a choice of rarities, types, subtypes and damage elements. Values
 * within one list are alternatives, but all four lists must accept the piece. Filter applies this
 * to an inventory list in place, so the caller's list itself gets shorter.
 */
namespace Emberway;

public class GearFilter
{
    public List<Rarity> raritys = [];
    public List<GearType> types = [];
    public List<GearSubtype> subtypes = [];
    public List<DamageElement> damageTypes = [];

    /// <summary>An empty list accepts everything.</summary>
    public static bool PassFilter(GearInstance inst, GearFilter filter) =>
        Passes(filter.raritys, inst.rarity)
        && Passes(filter.types, inst.GearDef.type)
        && Passes(filter.subtypes, inst.GearDef.subtype)
        && Passes(filter.damageTypes, inst.GearDef.attackElement);

    static bool Passes<T>(List<T> allowed, T value) => allowed.Count == 0 || allowed.Contains(value);

    /// <summary>Removes the gear that doesn't match the filter; other things stay.</summary>
    public static void Filter(List<IInventoryItem>? insts, GearFilter? filter)
    {
        // Without a filter nothing is removed, and a null list is ignored.
        if (filter is not null)
            insts?.RemoveAll(item => item is GearInstance gear && !PassFilter(gear, filter));
    }
}
