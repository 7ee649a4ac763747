namespace Emberway;

/// <summary>
/// Buying and selling. Obstacles are reported before the player is asked to confirm; when the reply arrives, payment and goods have already been
/// exchanged.
/// </summary>
public sealed partial class CmpBuySell
{
    static ScreenShop Shop => ScreenShop.instance!;

    static bool CanMakeServerRequest => !ScreenShop.activeServerRequest && !makingServerRequest && Shop.CanClick() && ScreenShop.content is not null;

    /// <summary>The id of the instance for gear, and of the definition for everything else.</summary>
    long ItemId => item is GearInstance gear ? gear.id : item!.GetEquipInstanceId();

    void OnBuySellClick()
    {
        if (item is null || !CanMakeServerRequest)
            return;
        if (state == BuySellState.Sell)
            Sell(false);
        else
            Buy();
    }

    void Buy()
    {
        if (item is GearInstance && !PlayerManager.HasEnoughRoomForNewGear(1))
            UI.ShowNotEnoughGearSpace(1);
        else if (InGems && !CanAfford())
            ScreenShop.ShowNotEnoughGems();
        else if (!CanAfford())
            UI.ShowNotEnoughGoldPopup("MerchantBuySell", TotalBuyCost, OnBuySellClick, ScreenShop.ShowNotEnoughGems);
        else if (item is ItemInst && !CanBuyItem())
            UI.ShowText(Game.TEXT("ui_merchant_info_max_stack_amount"), BuySell_OrvButton.Transform.Position, UILabelColorType.Red);
        else if (item is KeyItemInst key && PlayerManager.keyItems.HasKeyItem(key.keyItemId))
            UI.ShowAlreadyHaveKeyItem();
        else
        {
            var paid = InGems ? SoundFXType.UiSpendGems : SoundFXType.UiSpendGold;
            Audio.PlaySound(SoundFXType.UiItemBought);
            Audio.PlaySound(ScreenShop.content!.merchantDef!.buySound);
            Shop.SelectedSlot?.ShowTrashPoof(Shop.Transform);
            Send(
                new BuyMerchantRequest
                {
                    function = "MerchantService.BuyRequest",
                    merchantId = ScreenShop.content.merchantDef.id,
                    itemId = ItemId,
                    itemType = item!.GetMerchantType(),
                    count = amount,
                },
                deal =>
                {
                    Audio.PlaySound(paid);
                    Bought(deal);
                }
            );
        }
    }

    /// <param name="forceSell">The player has already confirmed the sale.</param>
    void Sell(bool forceSell)
    {
        if (!CanMakeServerRequest)
            return;
        if (item is GearInstance last && PlayerManager.IsLastWeapon(last))
            UI.Tell("ui_sell_gear_last_title", "ui_sell_gear_last_body");
        else if (Purse < TotalSellCost)
            UI.Tell("ui_merchant_insufficient_gold_title", "ui_merchant_insufficient_gold_body");
        else if (!forceSell && PlayerManager.AddingAmountWillExceedWallet(TotalSellCost))
            Ask("ui_merchant_sell_goldLimit_title", "ui_merchant_sell_goldLimit_body");
        else if (!forceSell && item is GearInstance gear && PlayerManager.IsGearCurrentlyEquipped(gear))
            Ask("ui_merchant_sell_equipped_title", "ui_merchant_sell_equipped_body");
        else if (!forceSell && item is GearInstance counted && PlayerManager.LosingLowersPower(counted))
            Ask("ui_sell_gear_confirm_title", "ui_sell_gear_power");
        else
        {
            Audio.PlaySound(SoundFXType.UiItemSold);
            Shop.SelectedSlot?.ShowSellPoof(Shop.Transform);
            Send(
                new SellMerchantRequest
                {
                    function = "MerchantService.SellRequest",
                    merchantId = ScreenShop.content!.merchantDef!.id,
                    itemId = ItemId,
                    itemType = item!.GetMerchantType(),
                    count = amount,
                },
                Sold
            );
        }
    }

    void Ask(string title, string body) =>
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT(title),
                body = Game.TEXT(body),
                confirmCallBack = () => Game.StartCR(SellWhenClosedCR()),
            }
        );

    /// <summary>Waits until the prompt has closed, since the shop ignores requests until then.</summary>
    IEnumerator SellWhenClosedCR()
    {
        yield return UI.WaitUntilSubAndPopAreClosed();
        Sell(true);
    }

    void Send(BaseServerRequest request, Action<ServerMerchantData> done)
    {
        makingServerRequest = waiting = true;
        curBuySellButtonReactivateTime = BUTTON_REACTIVATE_WAIT_TIME;
        BuySell_OrvButton.Object.SetActive(false);
        UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        ServerManager.SendRequest(
            request,
            reply =>
            {
                makingServerRequest = false;
                if (ServerManager.GetResponseOfType<SyncMerchantResponse>(reply, out var stock) && stock.success)
                    Show(stock, done);
                else
                    Refused();
            },
            _ =>
            {
                makingServerRequest = false;
                Refused();
            }
        );
    }

    static void Refused() => UI.Tell("ui_request_failed_title", "ui_request_failed_body");

    static void Show(SyncMerchantResponse stock, Action<ServerMerchantData> done)
    {
        CmpTopInfo.RefreshAll();
        // The player has left the shop in the meantime. The trade is complete, and there is nothing to show.
        if (ScreenShop.content is null)
            return;
        ScreenShop.SetContent(MerchantContent.Of(stock));
        Shop.ActivateCoinEffect();
        done(stock.merchantData);
    }

    static void Bought(ServerMerchantData deal)
    {
        MetricManager.SubmitMerchantBought(
            deal.playerGear is not null ? "Gear"
            : deal.playerItem is not null ? "Item"
            : "KeyItem"
        );
        if (deal.playerGear is { } bought && PlayerManager.GetGearById(bought.gearDefId) is { } gear)
            OfferToEquip(gear);
    }

    static void Sold(ServerMerchantData deal) => MetricManager.SubmitMerchantSold(deal.playerGear is null ? "Item" : "Gear");

    static void OfferToEquip(GearInstance gear)
    {
        if (PlayerManager.CurrentClassInst is not { } hero || !gear.CanEquip(hero, out _))
            return;
        var type = gear.GetEquipSlotType();
        var slot = gear.IsAccessory && hero.HasOpenEquipSlot(type, out var open) ? open : 0;
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT("ui_common_equip_request_title"),
                body = Game.TEXT("ui_common_equip_request_desc").Replace("{LEVEL}", $"{gear.level}").Replace("{NAME}", gear.GearDef.Name),
                confirmCallBack = () => gear.Equip(hero, type, slot),
            }
        );
    }
}
