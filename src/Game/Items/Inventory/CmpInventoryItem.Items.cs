/*
 * Draws the card of an item that is owned in numbers, and handles equipping it and buying more.
 * RefreshItem offers equipping or, for an item already carried, buying more up to maxQuantity.
 * BuyMoreItems checks the limit and the money, marks the item with activeServerRequest and sends
 * the request. Both the answer and the error end in Finish, which clears the mark and announces
 * the change.
 */
namespace Emberway;

public sealed partial class CmpInventoryItem
{
    OrvButton ItemBuyMoreButton_OrvButton = null!;
    UISprite ItemBuyMoreCurrencyIcon_UISprite = null!;
    OrvLabel ItemBuyMoreCost_OrvLabel = null!;
    OrvLabel ItemQuantity_OrvLabel = null!;

    void RefreshItem(ItemInst item)
    {
        var carried = item.IsEquipped(Current);
        var possible = item.CanEquip(Current, out var rule);
        // With a maxQuantity of 10, a carried item offers more at 9 and stops at 10.
        var more = carried && item.count < item.Def!.maxQuantity;
        ItemQuantity_OrvLabel.label.Text = $"{item.GetOwnedCount()}";
        // Things that can't be equipped have the button too, which then shows the reason.
        Offer(EquipButton_OrvButton, !carried && (possible || rule != ""), EquipItem);
        Offer(ItemBuyMoreButton_OrvButton, more, BuyMoreItems);
        // Replaces the level that Refresh has just written.
        ItemLevel_OrvLabel.label.Text = more ? Game.TEXT("ui_common_buy_more") : "";
        ShowPrice(ItemBuyMoreCurrencyIcon_UISprite, ItemBuyMoreCost_OrvLabel, item.Def!.currencyType, item.Def.cost);
        Bg_OrvButton.clickCallback = ItemDetails;
        // After the offers above, so that their buttons are hidden again.
        if (item.activeServerRequest)
            Wait();
    }

    public void HideItemButtons()
    {
        foreach (var button in new[] { ItemBuyMoreButton_OrvButton, EquipButton_OrvButton })
            button.Object.SetActive(false);
    }

    public void ItemDetails()
    {
        if (itemInst is null)
            return;
        ClearNewFlag();
        // During a request the new mark is still cleared, but the popup stays closed.
        if (!itemInst.activeServerRequest)
            UI.ShowItemDetailsPopup(Current, itemInst, showSell: true, showUse: true, this);
    }

    public void EquipItem()
    {
        if (itemInst is null)
            return;
        ClearNewFlag();
        if (itemInst.CanEquip(Current, out var rule))
            UI.ShowEquipSlotPopup(itemInst, EquipSlotType.Item, () => Changed(false));
        else
            Explain(rule);
    }

    public void BuyMoreItems()
    {
        if (itemInst is not { activeServerRequest: false, Def: { } def } item)
            return;
        ClearNewFlag();
        if (item.count >= def.maxQuantity)
            return;
        // A balance equal to the cost is enough. Currencies other than gems and gold are not
        // checked here.
        if (def.currencyType == CurrencyType.Gem && PlayerManager.Gems < def.cost)
        {
            OfferGems();
            return;
        }
        if (def.currencyType == CurrencyType.Gold && PlayerManager.Gold < def.cost)
        {
            UI.ShowNotEnoughGoldPopup("BuyMoreItemCmpInventoryItem", def.cost, BuyMoreItems, OfferGems);
            return;
        }
        item.activeServerRequest = true;
        Wait();
        ServerManager.SendRequest(
            new BuyMoreItemRequest { function = "PlayerService.BuyMoreItem", itemDefId = def.id },
            reply =>
            {
                ServerManager.GetResponseOfType(reply, out BuyMoreItemResponse bought);
                // A reply without success passes None, so no payment sound is played.
                Finish(item, bought.success ? def.currencyType : CurrencyType.None);
            },
            _ => Finish(item, CurrencyType.None)
        );
    }

    /// <param name="paid">None when nothing was used.</param>
    static void Finish(ItemInst item, CurrencyType paid)
    {
        // Before Changed, because RefreshItem calls Wait while this is set.
        item.activeServerRequest = false;
        if (paid != CurrencyType.None)
            Audio.PlaySound(paid == CurrencyType.Gem ? SoundFXType.UiSpendGems : SoundFXType.UiSpendGold);
        Changed(false);
    }
}
