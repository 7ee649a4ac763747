/*
 * Turns a currency into what is needed to show it: a name, small and large icon names, and a loot
 * type. The name comes from the enum's number, the rest from switches. Their default branches also
 * catch None and Count, so a currency added to the enum gives empty names and no loot type until
 * each switch gets a case.
 */
namespace Emberway;

public static class CurrencyTypeExtensions
{
    /// <summary>
    /// The number goes into the key, so Gem reads "ui_currency_1"; renumbering the enum would
    /// select other texts.
    /// </summary>
    public static string Name(this CurrencyType currency) => Game.TEXT($"ui_currency_{(int)currency}");

    public static string GetIconName(this CurrencyType currency) =>
        currency switch
        {
            CurrencyType.Gold => "General/icon_coin_s",
            CurrencyType.Gem => "General/icon_gem_s",
            CurrencyType.Energy => "General/icon_energy_s",
            CurrencyType.Gift => "General/icon_currency_christmas",
            CurrencyType.Seed => "General/icon_currency_spring",
            _ => "",
        };

    /// <summary>Only event currencies have a large icon.</summary>
    public static string GetLargeIconName(this CurrencyType currency) =>
        currency switch
        {
            CurrencyType.Gift => "IAP/iap_christmas_3",
            CurrencyType.Seed => "IAP/iap_spring_3",
            _ => "",
        };

    /// <summary>Energy has no droplet.</summary>
    public static LootItemTypes GetLootItemType(this CurrencyType currency) =>
        currency switch
        {
            CurrencyType.Gold => LootItemTypes.goldDroplet,
            CurrencyType.Gem => LootItemTypes.smGemDroplet,
            CurrencyType.Gift => LootItemTypes.event_ChristmasCurrency,
            CurrencyType.Seed => LootItemTypes.event_SpringCurrency,
            _ => LootItemTypes.None,
        };
}
