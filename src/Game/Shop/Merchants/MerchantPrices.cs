namespace Emberway;

/// <summary>The prices that merchants pay. They only buy while the player is in their shop.</summary>
public static class MerchantPrices
{
    /// <summary>-1 outside a merchant's shop.</summary>
    public static int SellCost(int buyCost) => ScreenShop.content?.merchantDef is null ? -1 : PaidFor(buyCost);

    /// <summary>A percentage of the price, but at least 1.</summary>
    public static int PaidFor(float buyCost) => Math.Max(1, (int)(DefManager.GetGlobalGearValues().costValues.sellRate / 100 * buyCost));
}
