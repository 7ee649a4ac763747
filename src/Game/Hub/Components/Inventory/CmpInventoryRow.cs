/*
 * Holds one row of an inventory: its grid, the slots in it, a white flash and a callback for
 * purchases. Spawn gives a row without data; SetData then tells it its kind, its index and whom to
 * call. The row doesn't create its slots, but it does clean them up in Destroy.
 */
namespace Emberway;

/// <summary>Five slots beside each other.</summary>
public sealed partial class CmpInventoryRow : OrvCmp
{
    const string CMP_NAME = "CmpInventoryRow";

    UIGrid Grid_UIGrid = null!;
    UISprite WhiteFlash_UISprite = null!;

    public InvSlotsType inventoryType;

    /// <summary>Counted over all pages.</summary>
    public int rowIndex;

    public Action<int>? purchaseCallback;

    /// <summary>
    /// Filled from outside. Slots added here are handed over to the row, which cleans them up with
    /// itself.
    /// </summary>
    public readonly List<CmpInventorySlot> inventorySlots = [];

    public UIGrid grid => Grid_UIGrid;

    public UISprite WhiteFlash => WhiteFlash_UISprite;

    public static CmpInventoryRow Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpInventoryRow>(CMP_NAME, parent)!;
        row.Refresh();
        return row;
    }

    public void SetData(InvSlotsType inventoryType, int rowIndex, Action<int>? purchaseCallback)
    {
        (this.inventoryType, this.rowIndex, this.purchaseCallback) = (inventoryType, rowIndex, purchaseCallback);
        Refresh();
    }

    /// <summary>
    /// Switches off a flash that may still be on from an earlier use.
    /// </summary>
    public void Refresh() => WhiteFlash_UISprite.Object.SetActive(false);

    /// <summary>
    /// Passes the index given by SetData; without a callback nothing happens.
    /// </summary>
    public void PurchaseClicked() => purchaseCallback?.Invoke(rowIndex);

    public void SetActive(bool active) => gameObject.SetActive(active);

    public override void Destroy()
    {
        base.Destroy();
        // The slots go before the row returns to the pool, so that its next use doesn't begin with
        // them.
        UIComponents.CleanupOrvCmpList(inventorySlots);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
