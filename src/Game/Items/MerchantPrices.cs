namespace Emberway;

/// <summary>What merchants pay. They buy only while the player stands in their shop.</summary>
public static class MerchantPrices
{
    /// <summary>-1 without a merchant.</summary>
    public static int SellCost(int buyCost) => ScreenShop.content?.merchantDef is null ? -1 : PaidFor(buyCost);

    /// <summary>A share of the price, but never nothing.</summary>
    public static int PaidFor(float buyCost) => Math.Max(1, (int)(DefManager.GetGlobalGearValues().costValues.sellRate / 100 * buyCost));
}
