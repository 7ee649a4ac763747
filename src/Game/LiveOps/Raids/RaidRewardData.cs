/*
 * Looks up rewards for distance by id or as a sorted ladder, where the current raid's own rewards
 * go before those in defs.
 */
namespace Emberway;

public class RaidRewardData : OrvJSONDefinitionFile<RaidRewardData>
{
    public List<RaidReward> defs = [];

    /// <summary>The server's data may contain its own rewards for the raid.</summary>
    public RaidReward? GetDefOfId(int id) =>
        LiveOps.inst?.raid is { } raid && raid.overrideBestRewards.Concat(raid.overrideTotalRewards).FirstOrDefault(reward => reward.id == id) is { } own
            ? own
            : defs.Find(reward => reward.enabled && reward.id == id);

    /// <summary>The raid's rewards, sorted by distance.</summary>
    public List<RaidReward> GetRewardsForRaid(int raidId, RaidReward.DistType type)
    {
        var own = (type == RaidReward.DistType.Best ? LiveOps.inst?.raid?.overrideBestRewards : LiveOps.inst?.raid?.overrideTotalRewards) ?? [];
        // One own reward is enough to replace the whole ladder of that type, and raidId is then
        // not looked at.
        var ladder = own.Count > 0 ? own : defs.Where(reward => reward.enabled && reward.raidID == raidId && reward.distType == type);
        // This is a new list, so sorting leaves the order of the source unchanged.
        return [.. ladder.OrderBy(reward => reward.distance)];
    }
}
