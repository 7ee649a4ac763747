namespace Emberway;

public class GearFilter
{
    public List<Rarity> raritys = [];
    public List<GearType> types = [];
    public List<GearSubtype> subtypes = [];
    public List<DamageElement> damageTypes = [];

    /// <summary>An empty list lets everything pass.</summary>
    public static bool PassFilter(GearInstance inst, GearFilter filter) =>
        Passes(filter.raritys, inst.rarity)
        && Passes(filter.types, inst.GearDef.type)
        && Passes(filter.subtypes, inst.GearDef.subtype)
        && Passes(filter.damageTypes, inst.GearDef.attackElement);

    static bool Passes<T>(List<T> allowed, T value) => allowed.Count == 0 || allowed.Contains(value);

    /// <summary>Takes out the gear that doesn't pass; what is no gear stays.</summary>
    public static void Filter(List<IInventoryItem>? insts, GearFilter? filter)
    {
        if (filter is not null)
            insts?.RemoveAll(item => item is GearInstance gear && !PassFilter(gear, filter));
    }
}
