namespace Emberway;

public class RaidRewardData : OrvJSONDefinitionFile<RaidRewardData>
{
    public List<RaidReward> defs = [];
}
