/*
 * Spawns one slot for each entry, including null ones, so that an empty place still takes up its
 * position in the grid. The row keeps no reference to its slots: Destroy releases only the row,
 * and a second SetContent would add slots beside the first ones.
 */
namespace Emberway;

/// <summary>Five lures side by side.</summary>
public sealed class CmpLureInventoryRow : OrvCmp
{
    const string CMP_NAME = "CmpLureInventoryRow";

    UIGrid Grid_UIGrid = null!;

    public static CmpLureInventoryRow Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpLureInventoryRow>(CMP_NAME, parent)!;

    /// <param name="lures">Null is an empty place.</param>
    public List<CmpLureInventorySlot> SetContent(IEnumerable<LureInstance?> lures)
    {
        var slots = new List<CmpLureInventorySlot>();
        foreach (var lure in lures)
        {
            var slot = CmpLureInventorySlot.Spawn(Grid_UIGrid.Transform);
            slot.SetContent(lure);
            slots.Add(slot);
        }
        Grid_UIGrid.Reposition();
        return slots;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
