/*
 * Shows one item and lets the player sell, use or buy it. SetContent stores the request in shown,
 * from which Refresh fills the labels and then the buttons. A buy callback in the request turns
 * the popup into a shop view without selling or using. Selling goes on through a confirmation
 * after the popup has closed, while using keeps it open until the server replies. Replies can come
 * late, so they check what is shown before they touch the popup.
 */
namespace Emberway;

/// <summary>The details of an item, with buttons to sell, use or buy it.</summary>
public sealed class PopupItemDetails : CardWindow
{
    const int HeightWithButtons = 174;
    const int HeightWithout = 136;

    Transform Content_T = null!;
    UISprite BG_UISprite = null!;
    UISprite ItemFrame_UISprite = null!;
    UISprite ItemIcon_UISprite = null!;
    UILabel ItemName_UILabel = null!;
    UILabel ItemType_UILabel = null!;
    UILabel ItemQuantity_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel OwnedValue_UILabel = null!;
    UILabel UseEffectTitle_UILabel = null!;
    UILabel UseEffectReq_UILabel = null!;
    OrvButton Close_OrvButton = null!;

    /// <summary>
    /// Null until the first valid request. After that its item and def are present, which the
    /// methods below rely on without checking.
    /// </summary>
    UIItemDetailsRequest? shown;
    UIDetailsRefs detailRefs = null!;

    protected override void OnMade()
    {
        base.OnMade();
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        BindButtons();
        // The second description line isn't set here; Refresh writes the description to its own
        // label.
        detailRefs = new UIDetailsRefs
        {
            nameLabel = ItemName_UILabel,
            icon = ItemIcon_UISprite,
            frame = ItemFrame_UISprite,
            descLineOne = ItemType_UILabel,
        };
    }

    public override void SetContent(UIRequest request)
    {
        // Requests without an item or def are ignored, so the previous content stays and Refresh
        // never meets a missing def.
        if (request is not UIItemDetailsRequest { item.Def: not null } details)
            return;
        shown = details;
        TakeCard(details.inventoryItem, details.cards);
        Refresh();
    }

    /// <summary>
    /// Another card opens with the same options as the present one, so a view that can't sell or
    /// use stays that way while the player moves through the list.
    /// </summary>
    protected override UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list) =>
        new UIItemDetailsRequest
        {
            characterClass = shown!.characterClass,
            showSell = shown.showSell,
            showUse = shown.showUse,
            buyCallback = shown.buyCallback,
            currencyType = shown.currencyType,
            cost = shown.cost,
            quantity = shown.quantity,
            inventoryItem = other,
            item = other.itemInst,
            cards = list,
        };

    void Refresh()
    {
        var (item, def) = (shown!.item!, shown.item!.Def!);
        item.SetUIInfoDetails(detailRefs, PlayerManager.CurrentClassInst!);
        DescriptionLabel_UILabel.Text = def.LocalizedDescription;
        ItemQuantity_UILabel.Text = shown.quantity;
        // The shown stack may not be the player's: a merchant may sell it, or it may still lie on the road.
        var owned = PlayerManager.GetItemInstance(def.id)?.count ?? 0;
        OwnedValue_UILabel.Text = Game.TEXT("ui_item_details_owned")
            .Replace("{VALUE}", Colors.WrapInHexColor($"{owned}", owned < 1 ? Colors.HEX_RedCantUse : Colors.HEX_Yellow));
        // The potion case must come before the general battle case, which would otherwise match
        // potions too.
        UseEffectTitle_UILabel.Text = def.type switch
        {
            ItemType.Battle when def.subtype == ItemSubtype.Potion => Game.TEXT("ui_item_details_battle_potion")
                .Replace("{COUNT}", $"{PlayerManager.CurrentClassInst!.PotionCapacity}"),
            ItemType.Battle => Game.TEXT("ui_item_details_battle_effect"),
            ItemType.Consumable => Game.TEXT("ui_item_details_consume_effect"),
            _ => "",
        };
        UseEffectReq_UILabel.Text = def.type is ItemType.Battle or ItemType.Consumable ? def.UseRequirementDescription : "";
        RefreshButtonState();
        // The height depends on which buttons are active, so it has to follow RefreshButtonState.
        SetHeight(BG_UISprite, HasButtons ? HeightWithButtons : HeightWithout, Content_T);
    }

    OrvButton SellButton_OrvButton = null!;
    UILabel SellButtonAmount_UILabel = null!;
    OrvButton Use_OrvButton = null!;
    OrvButton BuyButton_OrvButton = null!;
    UISprite BuyButtonIcon_UISprite = null!;
    OrvLabel BuyButtonLabel_OrvLabel = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;

    /// <summary>
    /// True from the click on the use button until the buttons are refreshed; it blocks a second
    /// request meanwhile.
    /// </summary>
    bool usingConsumable;

    bool HasButtons => Array.Exists([SellButton_OrvButton, Use_OrvButton, BuyButton_OrvButton], button => button.Object.ActiveSelf);

    void BindButtons()
    {
        SellButton_OrvButton.Subscribe(SellItem);
        Use_OrvButton.Subscribe(UseItem, SoundFXType.UiClickPositive);
        BuyButton_OrvButton.Subscribe(Buy, SoundFXType.UiClickPositive);
    }

    void RefreshButtonState()
    {
        // Without a buy callback the item is treated as the player's own, which allows selling and
        // using.
        var (item, def, sells) = (shown!.item!, shown.item!.Def!, shown.buyCallback is null);
        // This also runs after a failed use, so it undoes all that UseItem did: the flag, the
        // spinner, the arrows and the hidden buttons.
        usingConsumable = false;
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        ShowArrows(true);
        BuyButton_OrvButton.Object.SetActive(!sells);
        SellButton_OrvButton.Object.SetActive(sells && shown.showSell && def.type != ItemType.Quest && item.count > 0);
        Use_OrvButton.Object.SetActive(sells && def.type == ItemType.Consumable);
        // The button of a consumable stays visible but disabled if the character can't use it,
        // next to the requirement text that says why.
        Use_OrvButton.EnableButton(shown.showUse && CanUse(def));
        SellButtonAmount_UILabel.Text = "+" + SellPrice(item).ToCommaString();
        UI.SetPriceLabel(BuyButtonLabel_OrvLabel, shown.cost, shown.currencyType);
        BuyButtonIcon_UISprite.Sprite = shown.currencyType.GetIconName();
        // Two buttons are placed side by side; a single one is centred.
        var both = SellButton_OrvButton.Object.ActiveSelf && Use_OrvButton.Object.ActiveSelf;
        Place(SellButton_OrvButton, both ? -33 : 0);
        Place(Use_OrvButton, both ? 33 : 0);
    }

    static void Place(OrvButton button, int x) => button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };

    /// <summary>
    /// The price of the whole stack: 4 items at 25 gold give 100.
    /// </summary>
    static int SellPrice(ItemInst item) => item.count * item.GetMerchantSellCost();

    /// <summary>
    /// Needs a character, and for an ability book also that this character hasn't learned the
    /// ability yet.
    /// </summary>
    bool CanUse(ItemDef def) =>
        shown!.characterClass is { } reader
        && def.CanUseConsumable(reader)
        && (def.subtype != ItemSubtype.AbilityBook || reader.GetAbilityInstance((int)def.value1) is null);

    void Buy()
    {
        if (!CanClick())
            return;
        shown!.buyCallback?.Invoke();
        Close();
    }

    /// <summary>Sells the whole stack after a confirmation. Only one popup can be open, so this one closes first.</summary>
    void SellItem()
    {
        // A stack that is already being sold, or that has no def, can't be sold.
        if (!CanClick() || shown?.item is not { activeServerRequest: false, Def: { } def } item)
            return;
        // Price and card are taken before Close, so the confirmation doesn't depend on the state
        // of a closed popup.
        var (price, from) = (SellPrice(item), card);
        Close();
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT("ui_sell_gear_confirm_title"),
                body = Game.TEXT("ui_sell_items_confirm_body")
                    .Replace("{COUNT}", $"{item.count}")
                    .Replace("{NAME}", def.LocalizedName)
                    .Replace("{AMOUNT}", price.ToCommaString()),
                confirmCallBack = () => Sell(item, price, from),
            }
        );
    }

    static void Sell(ItemInst item, int price, CmpInventoryItem? from)
    {
        // Checked again, as another sale of the stack may have started while the confirmation was
        // open.
        if (item.activeServerRequest)
            return;
        item.activeServerRequest = true;
        ServerManager.SendRequest(
            new SellItemRequest { function = "PlayerService.SellItem", itemDefId = item.itemDefId },
            reply =>
            {
                // Cleared before the reply is judged, so a refused sale can be tried again. The
                // error handler below does the same.
                item.activeServerRequest = false;
                if (!ServerManager.GetResponseOfType(reply, out SellItemResponse sold) || !sold.success)
                    return;
                Audio.PlaySound(SoundFXType.UiSpendGold);
                // The card may hold another stack by now. The sale is played on it only if it
                // still holds the one sold; otherwise the inventory is told of the change.
                if (from?.inventoryItem == item)
                    from.PlaySale(price);
                else
                    CmpInventoryItem.Changed(true);
            },
            _ => item.activeServerRequest = false
        );
    }

    void UseItem()
    {
        if (!CanClick() || usingConsumable || shown?.item is not { Def.type: ItemType.Consumable } item)
            return;
        // Set before the request is sent, so that another click can't use a second item while the
        // first is pending.
        usingConsumable = true;
        UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        ShowArrows(false);
        Use_OrvButton.Object.SetActive(false);
        SellButton_OrvButton.Object.SetActive(false);
        // Both outcomes lead to Used, which treats a failed request like a refusal.
        ServerManager.SendRequest(
            new UseConsumableRequest { function = "PlayerService.UseConsumable", itemDefId = item.itemDefId },
            reply => Used(item, reply),
            _ => Used(item, "")
        );
    }

    /// <summary>An ability learned from the item is announced separately.</summary>
    void Used(ItemInst item, string reply)
    {
        var success = reply != "" && ServerManager.GetResponseOfType(reply, out UseConsumableResponse used) && used.success;
        if (success)
            CmpInventoryItem.Changed(true);
        // By now the popup may show another item or be closing. The inventory has already been
        // told of a success, so the popup is left alone.
        if (shown?.item != item || state != State.Active)
            return;
        if (success)
            Close();
        else
            RefreshButtonState();
    }
}
