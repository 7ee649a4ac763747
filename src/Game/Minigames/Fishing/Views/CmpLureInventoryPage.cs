/*
 * Builds a page of lures from one row component for each array it is given. SetContent drops the
 * rows of the previous call, spawns new ones under the page's own transform and joins their slots
 * into one list. The page remembers only its rows, which Cleanup releases both on a refill and on
 * Destroy.
 */
namespace Emberway;

/// <summary>Three rows of lures.</summary>
public sealed class CmpLureInventoryPage : OrvCmp
{
    const string CMP_NAME = "CmpLureInventoryPage";

    UIGrid CmpLureInventoryPage_UIGrid = null!;

    readonly List<CmpLureInventoryRow> _inventoryRows = [];

    public static CmpLureInventoryPage Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpLureInventoryPage>(CMP_NAME, parent)!;

    /// <summary>Returns all slots of the page in order. The caller has to release them.</summary>
    public List<CmpLureInventorySlot> SetContent(IEnumerable<LureInstance?[]> rows)
    {
        Cleanup();
        var slots = new List<CmpLureInventorySlot>();
        foreach (var lures in rows)
        {
            var row = CmpLureInventoryRow.Spawn(transform);
            slots.AddRange(row.SetContent(lures));
            _inventoryRows.Add(row);
        }
        // The grid is arranged once, after the last row has been added.
        CmpLureInventoryPage_UIGrid.Reposition();
        return slots;
    }

    void Cleanup() => UIComponents.CleanupOrvCmpList(_inventoryRows);

    public override void Destroy()
    {
        Cleanup();
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
