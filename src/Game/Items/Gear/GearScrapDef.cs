/*
 * Ties a rarity to a scrap item and its smallest and largest amounts.
 */
namespace Emberway;

public class GearScrapDef
{
    public Rarity rarity;
    public int itemDefId;
    public int minAmount;
    public int maxAmount;
}
