namespace Emberway;

/// <summary>A piece of gear with the merchant's own price.</summary>
public class MerchantGearInst : GearInstance
{
    public CurrencyType currencyType;
    public int cost;

    public override int GetMerchantBuyCost() => cost;

    public override int GetMerchantGemBuyCost() => cost;

    public override bool CostsGemsForMerchant() => currencyType == CurrencyType.Gem;

    /// <summary>Creates the piece for the buyer, without the merchant's price.</summary>
    public GearInstance Sell() =>
        new()
        {
            gearDefId = gearDefId,
            rarity = rarity,
            level = level,
            randomRoll = randomRoll,
            createdAtUnixTime = ServerManager.CurrentUnixTime,
            DO_NOT_USE_isNew = true,
        };
}
