namespace Emberway;

/// <summary>A reward for the distance covered in a raid.</summary>
public class RaidReward : OrvDefinition
{
    public int raidID;

    /// <summary>The required distance in metres.</summary>
    public int distance;

    public StarMilestone.Unlock unlockType;

    /// <summary>The id of the relic, when the reward is one.</summary>
    public int rewardDefId;
    public int rewardAmount;
    public RaidReward.DistType distType;

    public enum DistType
    {
        /// <summary>The best distance in a single run.</summary>
        Best = 0,

        /// <summary>The total distance of all runs in the raid.</summary>
        Total = 1,
    }

    public string Name => unlockType.Name();

    public string Desc => unlockType.Desc(rewardDefId, rewardAmount);

    public string Icon => unlockType.Icon(rewardDefId);

    public RaidReward Clone() => (RaidReward)MemberwiseClone();

    /// <summary>Gives the reward in one save, and shows it flying out of the sprite.</summary>
    public void RewardPlayer(UISprite? from, bool allowGoldOverCap)
    {
        var taps = OrvMetrics.tapsAndSinks;
        var type = unlockType.ToRewardType();
        var amount = type == RewardType.Relic ? 1 : rewardAmount;
        Game.RewardPlayer(from, type, amount, rewardDefId, allowGoldOverCap, taps.energyTapRaid, taps.goldTapRaid, taps.gemTapRaid);
    }
}
