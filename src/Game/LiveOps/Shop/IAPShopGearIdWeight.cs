/*
 * Gives one gear id its weight and quantity for a choice.
 */
namespace Emberway;

public partial class IAPShopGearIdWeight
{
    public int id;
    public int weight;
    public int quantity;
}
