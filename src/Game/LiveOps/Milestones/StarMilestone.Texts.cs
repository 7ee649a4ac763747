/*
 * Builds a star milestone's name, description and icon from its unlock type. The lower-case enum
 * name ends the text key, so renaming a member changes the key.
 */
namespace Emberway;

public partial class StarMilestone
{
    public string Name => Game.TEXT($"milestone_name_{unlockType.ToString().ToLowerInvariant()}");

    /// <summary>
    /// The value loses its fraction; a zone or relic that isn't found becomes an empty text.
    /// </summary>
    public string Desc => Game.TEXT($"milestone_desc_{unlockType.ToString().ToLowerInvariant()}")
        .Replace("{AMOUNT}", $"{(int)value}")
        .Replace("{ZONENAME}", Game.Def.AdventureMap.GetMapZone((int)value)?.Name ?? "")
        .Replace("{RELICNAME}", DefManager.GetRelicDef((int)value)?.Name ?? "");

    public string Icon => unlockType switch
    {
        Unlock.Energy => "StarMilestones/milestone_icon_0",
        Unlock.Relic => DefManager.GetRelicDef((int)value)?.Icon ?? "General/icon_relics",
        Unlock.Gems => "IAP/iap_gembundle_1",
        Unlock.Gold => "IAP/iap_goldbundle_1",
        Unlock.Potion => "IAP/iap_heal",
        _ => "",
    };
}
