/*
 * Shows one shop item with its name, price and buy button. Spawn takes a row from a template, ties
 * it to its item and passes clicks to the shop's callback; Refresh must run again after each
 * purchase, because money and possessions decide the colours.
 */
namespace Emberway;

/// <summary>A row of the developers' shop.</summary>
public sealed class CmpStoreItem : OrvCmp
{
    const string CMP_NAME = "CmpStoreItem";

    UILabel ItemName_UILabel = null!;
    OrvLabel ItemCost_OrvLabel = null!;
    UISprite CurrencyIcon_UISprite = null!;
    UISprite Purchase_UISprite = null!;
    OrvButton Purchase_OrvButton = null!;
    StoreItemDef storeItem = null!;

    public static CmpStoreItem Spawn(Transform parent, Action<StoreItemDef> purchaseCallback, StoreItemDef storeItem)
    {
        var row = UIComponents.ObjFromTemplate<CmpStoreItem>(CMP_NAME, parent)!;
        row.storeItem = storeItem;
        row.Purchase_OrvButton.Subscribe(() =>
        {
            // Checked at the click, not at spawning, so a grey button does nothing even though it
            // still receives clicks.
            if (row.CanPurchase())
                purchaseCallback(storeItem);
        });
        row.CurrencyIcon_UISprite.Sprite = storeItem.Currency.GetIconName();
        row.Refresh();
        return row;
    }

    bool CanPurchase() => PlayerManager.CanAfford(storeItem.Currency, storeItem.Cost) && storeItem.CanPurchase();

    public void Refresh()
    {
        ItemName_UILabel.Text = storeItem.GetItemName();
        // The price reflects only the money, the button also whether the item is of use: an
        // affordable key item that the player has gets a grey button but an affordable price.
        UI.SetPriceLabel(ItemCost_OrvLabel, $"{storeItem.Cost}", PlayerManager.CanAfford(storeItem.Currency, storeItem.Cost));
        Purchase_UISprite.Sprite = CanPurchase() ? "button_small_blue" : "button_small_grey";
    }

    public override void Destroy() => ObjectPooling.Despawn(this, CMP_NAME);
}
