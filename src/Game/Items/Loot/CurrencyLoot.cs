namespace Emberway;

/// <summary>An amount of a currency in a list of loot.</summary>
public sealed class CurrencyLoot : ILootDrop
{
    public CurrencyType type;
    public int amount;

    public LootDropType GetLootDropType() => LootDropType.Currency;

    public void Initialize() { }

    public string GetLootDropName() =>
        type switch
        {
            CurrencyType.Gold => Filled("ui_common_gold_bonus"),
            CurrencyType.Gem => Filled("ui_common_gems_bonus"),
            _ => $"{amount:n0} {type}",
        };

    string Filled(string token) => Game.TEXT(token).Replace("{AMOUNT}", amount.ToCommaString());

    public UILabelColorType GetLootDropNameColorType() =>
        type switch
        {
            CurrencyType.Gold => UILabelColorType.RarityRare,
            CurrencyType.Gem => UILabelColorType.RarityMythic,
            _ => UILabelColorType.White,
        };

    public UILabelStrokeType GetLootDropNameStrokeType() =>
        type switch
        {
            CurrencyType.Gold => UILabelStrokeType.RarityRare,
            CurrencyType.Gem => UILabelStrokeType.RarityMythic,
            _ => UILabelStrokeType.Black,
        };

    public string GetLootDropIconSpriteName() =>
        type switch
        {
            CurrencyType.Gold => "icon_loot_gold",
            CurrencyType.Gem => "icon_loot_gem",
            _ => "",
        };

    public Sprite? ExtractSpriteInst() => null;

    public Rarity GetLootDropRarity() =>
        type switch
        {
            CurrencyType.Gold => Rarity.Rare,
            CurrencyType.Gem => Rarity.Mythic,
            _ => Rarity.Basic,
        };

    public string GetLootDropBigIconSpriteName() => "";
}
