namespace Emberway;

public partial class RaidRewardData : OrvJSONDefinitionFile<RaidRewardData>
{
    public List<RaidReward> defs = [];
}
