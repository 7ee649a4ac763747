/*
 * Shows one item with its description, the number owned and the effect of using it. SetContent
 * checks and stores the request, hands the card and its list to TakeCard, and calls Refresh, which
 * fills the labels and picks one of two fixed heights. RequestFor builds the request for another
 * card of the list from the one now shown, so it relies on shown being set.
 */
namespace Emberway;

/// <summary>An item: what it does, how many there are, and one thing to do with it: sell, use or buy.</summary>
public sealed partial class PopupItemDetails : CardWindow
{
    const int HeightWithButtons = 168;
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

    UIItemDetailsRequest? shown;
    UIDetailsRefs detailRefs = null!;

    protected override void OnMade()
    {
        base.OnMade();
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        BindButtons();
        detailRefs = new UIDetailsRefs { nameLabel = ItemName_UILabel, icon = ItemIcon_UISprite, frame = ItemFrame_UISprite, descLineOne = ItemType_UILabel };
    }

    public override void SetContent(UIRequest request)
    {
        // An item without a definition is turned away here, which is what lets Refresh use item
        // and Def without checking for null.
        if (request is not UIItemDetailsRequest { item.Def: not null } details)
            return;
        shown = details;
        TakeCard(details.inventoryItem, details.cards);
        Refresh();
    }

    /// <summary>
    /// Only the card, its item and the list are new; the options for selling, using and buying
    /// carry over from the window as it stands.
    /// </summary>
    protected override UIRequest RequestFor(CmpInventoryItem other, CmpInventoryItem[] list) => new UIItemDetailsRequest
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
        // A count of 0 is written in red, 1 or more in yellow.
        OwnedValue_UILabel.Text = Game.TEXT("ui_item_details_owned").Replace("{VALUE}", Colors.WrapInHexColor($"{item.count}", item.count < 1 ? Colors.HEX_RedCantUse : Colors.HEX_Yellow));
        UseEffectTitle_UILabel.Text = def.type switch
        {
            ItemType.Battle => Game.TEXT("ui_item_details_battle_effect"),
            ItemType.Consumable => Game.TEXT("ui_item_details_consume_effect"),
            _ => "",
        };
        // Only battle items and consumables have an effect to title and a requirement to name;
        // other types leave both labels empty.
        UseEffectReq_UILabel.Text = def.type is ItemType.Battle or ItemType.Consumable ? def.UseRequirementDescription : "";
        RefreshButtonState();
        // Comes after RefreshButtonState, so the height follows the buttons just settled: 168 with
        // them, 136 without.
        SetHeight(BG_UISprite, HasButtons ? HeightWithButtons : HeightWithout, Content_T);
    }
}
