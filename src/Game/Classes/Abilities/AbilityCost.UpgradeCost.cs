/*
 * Holds one integer price, an entry in a tier's list of upgrade costs.
 */
namespace Emberway;

public partial class AbilityCost
{
    public class UpgradeCost
    {
        public int cost;
    }
}
