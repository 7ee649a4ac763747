/*
 * Gives one gear rarity its weight and quantity for a choice.
 */
namespace Emberway;

public partial class IAPShopGearRarityWeight
{
    public Rarity rarity;
    public int weight;
    public int quantity;
}
