namespace Emberway;

public static class CurrencyTypeExtensions
{
    /// <summary>What a currency looks like when it drops. Energy never does.</summary>
    public static LootItemTypes GetLootItemType(this CurrencyType currency) => currency switch
    {
        CurrencyType.Gold => LootItemTypes.goldDroplet,
        CurrencyType.Gem => LootItemTypes.smGemDroplet,
        CurrencyType.Gift => LootItemTypes.event_ChristmasCurrency,
        CurrencyType.Seed => LootItemTypes.event_SpringCurrency,
        _ => 0,
    };
}
