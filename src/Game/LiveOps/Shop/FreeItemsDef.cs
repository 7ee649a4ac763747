/*
 * Holds the rewards that free items can give and their refresh timer.
 */
namespace Emberway;

public class FreeItemsDef
{
    public int refreshTimer = 14400;
    public List<RewardDef> possibleRewards = [];
}
