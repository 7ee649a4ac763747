namespace Emberway;

public enum IAPShopKeyItemType
{
    WalletExpansion = 0,
    InventoryExpansion = 1,
}
