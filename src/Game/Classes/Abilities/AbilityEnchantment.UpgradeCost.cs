/*
 * Holds the price of one enchantment level, looked up at index level minus one.
 */
namespace Emberway;

public partial class AbilityEnchantment
{
    public class UpgradeCost
    {
        public int cost;
    }
}
