namespace Emberway;

/// <summary>Some of an item on the shop's shelf, until it is sold out or the shelf is filled anew.</summary>
public class IAPShopItemInst : IIAPShopItem
{
    public int itemDefId;

    /// <summary>Purchases that are left.</summary>
    public int currentAmount;

    public int maxStackAmount;

    /// <summary>Items that one purchase gives.</summary>
    public int stackQuantity;

    public int index;
    public SalesDef salesDef = new();

    public ItemDef? Def => DefManager.GetItemDef(itemDefId);

    public int TodaysQuantity => salesDef.Enlarge(stackQuantity);

    public string GetIAPShopName() => Def?.LocalizedName ?? "";

    public string GetIAPShopSpriteName() => Def?.IconSpriteName ?? "";

    public CurrencyType GetIAPShopCurrencyType() => Def?.currencyType ?? CurrencyType.None;

    public int TotalCost => stackQuantity * (Def?.cost ?? 0);

    public int GetIAPShopCost() => TotalCost;

    public string GetIAPShopQuantityLeft() =>
        Game.TEXT("ui_iap_amount_available").Replace("{AMOUNT}", $"{currentAmount}").Replace("{MAX_AMOUNT}", $"{maxStackAmount}");

    public string GetIAPShopStackAmount() => salesDef.Mark(TodaysQuantity >= 2 ? $"x{TodaysQuantity}" : "");

    public bool IsIAPShopItemSoldOut() => currentAmount < 1;

    public Rarity GetIAPShopRarity() => Def?.rarity ?? Rarity.None;

    public bool ShowIAPShopItemFrame() => true;

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
