/*
 * Lists all store items as rows and handles their purchase. A click in a row reaches PurchaseItem,
 * which unlocks key items directly and sends a request to the server for everything else. The
 * reply leads to Show or Refuse, and both ways end in Finish, which frees the shop for the next
 * purchase and refreshes the rows.
 */
namespace Emberway;

/// <summary>Sells things to developers for the player's money.</summary>
public sealed class SubScreenDebugShop : UIWindow
{
    readonly List<CmpStoreItem> _storeItemEntries = [];

    /// <summary>The item whose purchase is in progress.</summary>
    StoreItemDef? _purchasingItem;

    OrvButton CloseButton_OrvButton = null!;
    UIGrid StoreItemsGrid_UIGrid = null!;
    UIScrollView StoreItemsScroll_UIScrollView = null!;

    protected override void OnMade() => CloseButton_OrvButton.Subscribe(Close);

    public override void Init()
    {
        base.Init();
        // Init spawns a row for each item, so the rows of an earlier opening have to go first.
        UIComponents.CleanupOrvCmpList(_storeItemEntries);
        foreach (var item in DefManager.GetAllStoreItems())
            _storeItemEntries.Add(CmpStoreItem.Spawn(StoreItemsGrid_UIGrid.Transform, PurchaseItem, item));
        StoreItemsGrid_UIGrid.Reposition();
        StoreItemsScroll_UIScrollView.ResetPosition();
    }

    public void PurchaseItem(StoreItemDef storeItem)
    {
        // The row has checked this too, but the method is public and can be called without a row.
        // The flag picks the text, for example "ui_common_not_enough_gems_title".
        if (!PlayerManager.CanAfford(storeItem.Currency, storeItem.Cost))
        {
            var money = storeItem.costsGems ? "gems" : "gold";
            Tell(Game.TEXT($"ui_common_not_enough_{money}_title"), Game.TEXT($"ui_common_not_enough_{money}_body"));
            return;
        }
        // No request is sent, so this neither waits for a running purchase nor marks one; the rows
        // are refreshed here because Finish isn't reached.
        if (storeItem.type == StoreItemType.KeyItem)
        {
            PlayerManager.keyItems.TryUnlockInst((KeyItemTypes)storeItem.typeDefId);
            Refresh();
            return;
        }
        // One request at a time: further clicks are ignored until Finish clears the field.
        if (_purchasingItem is not null)
            return;
        // Set before sending, because Show reads it to choose the sound when the reply arrives.
        _purchasingItem = storeItem;
        ServerManager.SendRequest(
            new PurchaseStoreItemRequest { function = "StoreService.PurchaseStoreItem", storeItemId = storeItem.id },
            OnPurchaseItemCallback,
            _ => Refuse()
        );
    }

    static void Tell(string title, string body) => UI.ShowConfirmation(new OkRequest { title = title, body = body });

    void OnPurchaseItemCallback(string jsonData)
    {
        // An unreadable reply and one without success are both refused. Show has to precede
        // Finish, which clears the item that Show needs.
        if (ServerManager.GetResponseOfType(jsonData, out PurchaseStoreItemResponse reply) && reply.success)
        {
            Show(reply);
            Finish();
        }
        else
            Refuse();
    }

    void Refuse()
    {
        Tell("Not Sold", "There is no room for it, or nobody to sell it.");
        Finish();
    }

    /// <summary>Called when the item is paid for and in the bags.</summary>
    void Show(PurchaseStoreItemResponse reply)
    {
        // A gear error can come with a successful reply. It skips the sound and the popups, but
        // the caller still runs Finish.
        if (reply.isGearError)
        {
            Tell("Gear Error", reply.gearError!.GetMessage());
            return;
        }
        Audio.PlaySound(_purchasingItem!.costsGems ? SoundFXType.UiSpendGems : SoundFXType.UiSpendGold);
        // The popup gets the player's own instance, looked up by the definition's id, and is left
        // out if there is none.
        if (reply.isItem && PlayerManager.GetItemInstance(reply.itemInst!.itemDefId) is { } item)
            UI.ShowItemDetailsPopup(PlayerManager.CurrentClassInst, item, showSell: true, showUse: true);
        if (reply.isGear && PlayerManager.GetGearById(reply.gearInst!.gearDefId) is { } gear)
            UI.ShowGearDetailsPopup(gear, PlayerManager.CurrentClassInst, showSell: true, showReroll: true, showUpgrade: true, showBuyButton: false, null);
        if (reply.isTool)
            Tell("Purchase Success", "Successfully purchased tool");
        // Either screen may be absent, in which case its update is skipped.
        InnerScreenInventory.instance.OrNone()?.RefreshUI(true);
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
    }

    /// <summary>
    /// Each outcome of a request must end here; otherwise the field stays set and blocks later
    /// requests.
    /// </summary>
    void Finish()
    {
        _purchasingItem = null;
        Refresh();
    }

    void Refresh()
    {
        foreach (var row in _storeItemEntries)
            row.Refresh();
    }
}
