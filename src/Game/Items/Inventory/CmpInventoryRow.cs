/*
 * Holds one row of inventory slots and, over a gear row that isn't owned yet, shows either its
 * price or a notice that an earlier row comes first. Other code adds the slots to inventorySlots
 * and then calls SetData, whose Refresh chooses what to show. A click on the price goes back
 * through purchaseCallback with the row's index.
 */
namespace Emberway;

/// <summary>A row of five slots.</summary>
public sealed class CmpInventoryRow : OrvCmp
{
    const string CMP_NAME = "CmpInventoryRow";

    UIGrid Grid_UIGrid = null!;
    UISprite WhiteFlash_UISprite = null!;
    Transform UpgradeContainer_T = null!;
    OrvButton UpgradeButton_OrvButton = null!;
    UISprite UpgradeButtonIcon_UISprite = null!;
    OrvLabel UpgradeButtonLabel_OrvLabel = null!;
    OrvLabel CountLabel_OrvLabel = null!;
    Transform RequirePreviousContainer_T = null!;

    public InvSlotsType inventoryType;

    /// <summary>The index over all pages.</summary>
    public int rowIndex;

    public Action<int>? purchaseCallback;

    public readonly List<CmpInventorySlot> inventorySlots = [];

    public UIGrid grid => Grid_UIGrid;

    public UISprite WhiteFlash => WhiteFlash_UISprite;

    public static CmpInventoryRow Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpInventoryRow>(CMP_NAME, parent)!;
        row.CountLabel_OrvLabel.label.Text = $"+{Game.SLOTS_PER_ROW}";
        row.UpgradeButton_OrvButton.Subscribe(row.PurchaseClicked);
        // With type None and no callback, Refresh finds no offer and hides both containers until
        // the owner sets real data.
        row.SetData(InvSlotsType.None, 0, null);
        return row;
    }

    public void SetData(InvSlotsType inventoryType, int rowIndex, Action<int>? purchaseCallback)
    {
        (this.inventoryType, this.rowIndex, this.purchaseCallback) = (inventoryType, rowIndex, purchaseCallback);
        Refresh();
    }

    /// <summary>A row of gear slots that the player doesn't own shows its price, if the owner sells rows.</summary>
    public void Refresh()
    {
        WhiteFlash_UISprite.Object.SetActive(false);
        // A single filled slot rules out an offer. A row without slots passes this test, because
        // TrueForAll is true for an empty list.
        var offer =
            inventoryType == InvSlotsType.Gear && purchaseCallback is not null && inventorySlots.TrueForAll(slot => slot.data is null)
                ? DefManager.GetGearInventoryRowDef(rowIndex)
                : null;
        // With 4 rows owned, row 4 is 0 ahead and gets the button, and row 5 is 1 ahead and gets
        // the notice. Owned rows come out negative and show neither.
        var ahead = rowIndex - PlayerManager.NumGearInventoryRows;
        UpgradeContainer_T.SetActive(offer is not null && ahead == 0);
        RequirePreviousContainer_T.SetActive(offer is not null && ahead > 0);
        if (offer is null)
            return;
        UpgradeButtonIcon_UISprite.Sprite = offer.currencyType.GetIconName();
        UpgradeButtonLabel_OrvLabel.label.Text = offer.cost.ToCommaString();
        UIComponents.CenterCurrencyIconAndPriceLabel(UpgradeButtonIcon_UISprite, UpgradeButtonLabel_OrvLabel.label);
    }

    public void PurchaseClicked() => purchaseCallback?.Invoke(rowIndex);

    public void SetActive(bool active) => gameObject.SetActive(active);

    public override void Destroy()
    {
        base.Destroy();
        // The slots belong to the row, so they are released before the row itself returns to the
        // pool.
        UIComponents.CleanupOrvCmpList(inventorySlots);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
