namespace Emberway;

/// <summary>An entry in the event's shop.</summary>
public sealed class SE_Reward
{
    public int cost;
    public int stock;
    public RewardDef reward = new();

    /// <summary>The entry's index in the shop, under which purchases are counted.</summary>
    public int index;

    /// <summary>An ability can only be learnt once.</summary>
    public bool IsOwned => reward.rewardType == RewardType.Ability && PlayerManager.CurrentClassInst?.GetAbilityInstance(reward.defId) is not null;
}
