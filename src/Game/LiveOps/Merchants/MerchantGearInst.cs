/*
 * Answers both price queries with the same stored cost; the currency type tells a caller whether
 * it means gems.
 */
namespace Emberway;

/// <summary>Gear with a merchant's own price.</summary>
public sealed class MerchantGearInst : GearInstance
{
    public CurrencyType currencyType;
    public int cost;

    public override int GetMerchantBuyCost() => cost;

    public override int GetMerchantGemBuyCost() => cost;

    public override bool CostsGemsForMerchant() => currencyType == CurrencyType.Gem;
}
