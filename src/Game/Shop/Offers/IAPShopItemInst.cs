namespace Emberway;

/// <summary>An item in the shop, available until it is sold out or the stock is replaced.</summary>
public class IAPShopItemInst : IIAPShopItem
{
    public int itemDefId;

    /// <summary>The number of purchases left.</summary>
    public int currentAmount;

    public int maxStackAmount;

    /// <summary>The number of items per purchase.</summary>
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
