namespace Emberway;

/// <summary>One thing in the event shop.</summary>
public sealed class SE_Reward
{
    public int cost;
    public int stock;
    public RewardDef reward = new();

    /// <summary>Its place in the shop, by which purchases are counted.</summary>
    public int index;

    /// <summary>An ability is learnt once.</summary>
    public bool IsOwned => reward.rewardType == RewardType.Ability && PlayerManager.CurrentClassInst?.GetAbilityInstance(reward.defId) is not null;
}
