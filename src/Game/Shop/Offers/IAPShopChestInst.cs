namespace Emberway;

/// <summary>A chest in the shop. It is opened as soon as it is bought.</summary>
public class IAPShopChestInst : IIAPShopItem
{
    const int FreeSlot = -1;

    public int defId;
    public int currentAmount;
    public int maxAmount;
    public int index;
    public SalesDef salesDef = new();

    public ChestDef? Def => DefManager.GetChestDef(defId);

    public bool IsFreeSlot => index == FreeSlot;

    static int Level => PlayerManager.PlayerLevel;

    public int ChestCost => Def?.GetShopCost(Level) ?? 0;

    public string GetIAPShopName() => Def?.LocalizedName ?? "";

    public string GetIAPShopLevel() => Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{Level}");

    public string GetIAPShopSpriteName() => Def?.IconSpriteName ?? "";

    public CurrencyType GetIAPShopCurrencyType() => Def?.currencyType ?? CurrencyType.None;

    public int GetIAPShopCost() => ChestCost;

    public bool IsIAPShopItemSoldOut() => currentAmount < 1;

    public Rarity GetIAPShopRarity() => Def?.rarity ?? Rarity.None;

    public bool ShowIAPShopItemFrame() => true;

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;

    public static IAPShopChestInst Free(int defId, int amount) =>
        new()
        {
            defId = defId,
            currentAmount = amount,
            maxAmount = amount,
            index = FreeSlot,
        };
}
