namespace Emberway;

public static class UnlockExtensions
{
    public static RewardType ToRewardType(this StarMilestone.Unlock unlock) =>
        unlock switch
        {
            StarMilestone.Unlock.Energy => RewardType.Energy,
            StarMilestone.Unlock.Relic => RewardType.Relic,
            StarMilestone.Unlock.Gems => RewardType.Gems,
            StarMilestone.Unlock.Gold => RewardType.Gold,
            StarMilestone.Unlock.Potion => RewardType.HealthPotion,
            _ => RewardType.None,
        };

    public static string Name(this StarMilestone.Unlock unlock) => Game.TEXT($"milestone_name_{unlock.ToString().ToLowerInvariant()}");

    /// <param name="defId">The id of the zone or relic.</param>
    public static string Desc(this StarMilestone.Unlock unlock, int defId, int amount) =>
        Game.TEXT($"milestone_desc_{unlock.ToString().ToLowerInvariant()}")
            .Replace("{AMOUNT}", amount.ToCommaString())
            .Replace("{ZONENAME}", Game.Def.AdventureMap.GetMapZone(defId)?.Name ?? "")
            .Replace("{RELICNAME}", DefManager.GetRelicDef(defId)?.Name ?? "");

    public static string Icon(this StarMilestone.Unlock unlock, int defId) =>
        unlock switch
        {
            StarMilestone.Unlock.Energy => "StarMilestones/milestone_icon_0",
            StarMilestone.Unlock.Relic => DefManager.GetRelicDef(defId)?.Icon ?? "General/icon_relics",
            StarMilestone.Unlock.Gems => "IAP/iap_gembundle_1",
            StarMilestone.Unlock.Gold => "IAP/iap_goldbundle_1",
            StarMilestone.Unlock.Potion => "IAP/iap_heal",
            _ => "",
        };
}
