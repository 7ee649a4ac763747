/*
 * Describes one item on sale and answers what it costs, what it is called and whether the player
 * has a use for it. The type decides in which table typeDefId is looked up. CanPurchase leaves the
 * money out, so callers check that separately.
 */
namespace Emberway;

/// <summary>Something in the developers' shop.</summary>
public class StoreItemDef
{
    public int id;
    public StoreItemType type;

    /// <summary>The id of the thing; for random gear the rarity.</summary>
    public int typeDefId;

    public bool costsGems;
    public int goldCost;
    public int gemCost;

    public CurrencyType Currency => costsGems ? CurrencyType.Gem : CurrencyType.Gold;

    /// <summary>
    /// Follows the same flag as Currency: with costsGems set, goldCost 500 and gemCost 20, the
    /// price is 20 gems.
    /// </summary>
    public int Cost => costsGems ? gemCost : goldCost;

    /// <summary>
    /// A type without a case or a definition that isn't found falls back to type and id, such as
    /// "Tool-7".
    /// </summary>
    public string GetItemName() =>
        type switch
        {
            StoreItemType.Item => DefManager.GetItemDef(typeDefId)?.LocalizedName,
            StoreItemType.RandomGearOfRarity => Game.TEXT($"store_item_random_gear_rarity_{typeDefId}"),
            StoreItemType.Tool => DefManager.GetToolDef(typeDefId)?.LocalizedName,
            StoreItemType.KeyItem => DefManager.GetKeyItemDef(typeDefId)?.Name,
            _ => null,
        } ?? $"{type}-{typeDefId}";

    /// <summary>Whether the player could use the thing, whatever it costs.</summary>
    public bool CanPurchase() =>
        type switch
        {
            StoreItemType.Item => DefManager.GetItemDef(typeDefId) is { } item && (item.subtype != ItemSubtype.AbilityBook || CanLearnFrom(item)),
            StoreItemType.KeyItem => !PlayerManager.keyItems.HasKeyItem(typeDefId),
            StoreItemType.Tool => !PlayerManager.HasToolInst(typeDefId),
            _ => true,
        };

    /// <summary>
    /// A book is of use only if there is a current class that can use it and doesn't have the
    /// ability whose id is in value1.
    /// </summary>
    static bool CanLearnFrom(ItemDef book) =>
        PlayerManager.CurrentClassInst is { } reader && book.CanUseConsumable(reader) && reader.GetAbilityInstance((int)book.value1) is null;
}
