/*
 * Narrows an inventory list to chosen modification ids, changing the list in place.
 */
namespace Emberway;

public class ToolModFilter
{
    public List<int> ids = [];

    /// <summary>
    /// An empty id list means no restriction, so everything passes.
    /// </summary>
    public static bool PassFilter(ToolModDef def, ToolModFilter filter) => filter.ids.Count == 0 || filter.ids.Contains(def.id);

    /// <summary>Removes the modifications that don't match the filter.</summary>
    public static void Filter(List<IInventoryItem>? insts, ToolModFilter? filter)
    {
        // Items of other kinds, and modifications without a definition, stay in the list. A null
        // filter or list changes nothing.
        if (filter is not null)
            insts?.RemoveAll(item => item is ToolModInst { Def: { } def } && !PassFilter(def, filter));
    }
}
