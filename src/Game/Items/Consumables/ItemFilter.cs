/*
 * Selects items by lists of allowed values. An item has to pass each of the six lists, while
 * within one list a single match is enough: two rarities and one type accept items of either
 * rarity that have this type.
 */
namespace Emberway;

public class ItemFilter
{
    public List<int> ids = [];
    public List<Rarity> raritys = [];
    public List<ItemType> types = [];
    public List<ItemSubtype> subtypes = [];
    public List<ItemSharedCooldownType> cooldownTypes = [];
    public List<CurrencyType> currencyTypes = [];

    /// <summary>An empty list accepts everything.</summary>
    public static bool PassFilter(ItemDef def, ItemFilter filter) =>
        Passes(filter.ids, def.id)
        && Passes(filter.raritys, def.rarity)
        && Passes(filter.types, def.type)
        && Passes(filter.subtypes, def.subtype)
        && Passes(filter.cooldownTypes, def.sharedCooldownType)
        && Passes(filter.currencyTypes, def.currencyType);

    static bool Passes<T>(List<T> allowed, T value) => allowed.Count == 0 || allowed.Contains(value);

    /// <summary>Removes the stacks that don't match the filter; other things stay.</summary>
    public static void Filter(List<IInventoryItem>? insts, ItemFilter? filter)
    {
        // A stack whose def can't be found stays in the list, and a missing list or filter changes
        // nothing.
        if (filter is not null)
            insts?.RemoveAll(item => item is ItemInst { Def: { } def } && !PassFilter(def, filter));
    }
}
