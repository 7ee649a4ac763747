/*
 * Plain data for one rod upgrade: what it requires, what it costs and its ratings.
 */
namespace Emberway;

public class RodUpgradeDef
{
    public KeyItemTypes unlockKeyItem;
    public int requiredFishScore;
    public float strength;
    public float tensionRating;
    public float durability;
    public int cost;
    public bool requiresItem;
    public int itemDefId;
}
