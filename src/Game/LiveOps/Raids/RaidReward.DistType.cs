/*
 * Tells whether a reward's distance is measured against bestDist or totalDist.
 */
namespace Emberway;

public partial class RaidReward
{
    public enum DistType
    {
        Best = 0,
        Total = 1,
    }
}
