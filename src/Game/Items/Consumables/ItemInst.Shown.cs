/*
 * Presents a stack to merchants, to the details view and to the loot display. Almost everything is
 * read through Def, and a stack without a def falls back to a price of 0 and to neutral values.
 * Only the shop flag is state that is changed here.
 */
namespace Emberway;

/// <summary>How stacks are sold, described and found.</summary>
public sealed partial class ItemInst : ILootDrop
{
    public MerchantItemType GetMerchantType() => MerchantItemType.Item;

    public int GetMerchantBuyCost() => Def?.cost ?? 0;

    public bool CostsGemsForMerchant() => Def?.currencyType == CurrencyType.Gem;

    /// <summary>Merchants pay in gold, also for what costs gems, and wherever they are asked.</summary>
    public int GetMerchantSellCost()
    {
        float price = GetMerchantBuyCost();
        // The gem price is turned into gold and rounded up before PaidFor gets it: 3 gems * 8.3 =
        // 24.9, which becomes 25.
        return MerchantPrices.PaidFor(CostsGemsForMerchant() ? MathF.Ceiling(DefManager.itemDefDataFile.gemCostToGoldCostRatio * price) : price);
    }

    public void SetFromMerchantShop() => inMerchantShop = true;

    public bool InMerchantShop() => inMerchantShop;

    public void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        refs.ClearAllUIElements();
        // The elements have been cleared by now, so a stack without a def leaves no details of the
        // item shown before.
        if (Def is not { } def)
            return;
        refs.Name(this);
        refs.Picture(Game.Def.uiAtlas, def.IconSpriteName, def.FrameSpriteName);
        UIDetailsRefs.Write(refs.descLineOne, Game.TEXT("ui_item_details_rarity").Replace("{RARITY}", def.rarity.LocalizedName()).Replace("{ITEM_TYPE}", def.TypeString).Replace("{ITEM_SUBTYPE}", def.SubtypeString));
        UIDetailsRefs.Write(refs.descLineTwo, def.LocalizedDescription);
    }

    public LootDropType GetLootDropType() => LootDropType.Item;

    public string GetLootDropName() => GetItemName();

    public string GetLootDropMiniLootName() => $"{GetItemName()} x{count}";

    public UILabelColorType GetLootDropNameColorType() => GetRarity().GetRarityColorType();

    public UILabelStrokeType GetLootDropNameStrokeType() => GetRarity().GetRarityStrokeType();

    public string GetLootDropIconSpriteName() => "icon_loot_items";

    public Rarity GetLootDropRarity() => GetRarity();

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();
}
